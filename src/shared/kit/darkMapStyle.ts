/*
 * Builds the list of style rules that gives the map its dark colours, each naming a kind of
 * feature, a part of it and one change. Rules apply in their order, so the general ones stand
 * before the particular: "all" comes first, and "road" comes before "road.arterial", which then
 * replaces its colour. Moved to the end, "all" would paint its geometry colour over roads and
 * water.
 */
import type { MapStyleElement } from 'react-native-maps';

/**
 * Wraps the single styler in the array that the map expects.
 */
const rule = (featureType: string, elementType: string, styler: object): MapStyleElement => ({
  featureType,
  elementType,
  stylers: [styler],
});

/** Recolours the map for the dark appearance. */
export const darkMapStyle: MapStyleElement[] = [
  rule('all', 'geometry', { color: '#242f3e' }),
  rule('all', 'labels.text.stroke', { lightness: -80 }),
  rule('administrative', 'labels.text.fill', { color: '#746855' }),
  rule('administrative.locality', 'labels.text.fill', { color: '#d59563' }),
  rule('poi', 'labels.text.fill', { color: '#d59563' }),
  rule('poi.park', 'geometry', { color: '#263c3f' }),
  rule('poi.park', 'labels.text.fill', { color: '#6b9a76' }),
  rule('road', 'geometry.fill', { color: '#2b3544' }),
  rule('road', 'labels.text.fill', { color: '#9ca5b3' }),
  rule('road.arterial', 'geometry.fill', { color: '#38414e' }),
  rule('road.arterial', 'geometry.stroke', { color: '#212a37' }),
  rule('road.highway', 'geometry.fill', { color: '#746855' }),
  rule('road.highway', 'geometry.stroke', { color: '#1f2835' }),
  rule('road.highway', 'labels.text.fill', { color: '#f3d19c' }),
  rule('road.local', 'geometry.fill', { color: '#38414e' }),
  rule('road.local', 'geometry.stroke', { color: '#212a37' }),
  rule('transit', 'geometry', { color: '#2f3948' }),
  rule('transit.station', 'labels.text.fill', { color: '#d59563' }),
  rule('water', 'geometry', { color: '#17263c' }),
  rule('water', 'labels.text.fill', { color: '#515c6d' }),
  rule('water', 'labels.text.stroke', { lightness: -20 }),
];
