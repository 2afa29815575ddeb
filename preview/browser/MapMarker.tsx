import {
  Children,
  createContext,
  type Ref,
  useContext,
  useEffect,
  useId,
  useImperativeHandle,
  useLayoutEffect,
  useState,
} from 'react';
import { createPortal } from 'react-dom';
import type { LatLng, MapCalloutProps, MapMarkerProps } from 'react-native-maps';
import { Image } from 'react-native-web';
import { type MapFrame, pointOf } from './mapFrame';
import { Platform } from './Platform';

interface MapSurroundings {
  frame: MapFrame;
  /** The marker whose callout is open: one at a time. */
  openMarker: string | null;
  open: (marker: string | null) => void;
}

export const MapContext = createContext<MapSurroundings | null>(null);

interface MarkerSurroundings {
  /** Where the callout stands, while it is open. */
  bubble: HTMLElement | null;
  /** The marker hears of its callout like this, as the app may have put it into a component of its own. */
  setCallout: (callout: MapCalloutProps | null) => void;
}

const MarkerContext = createContext<MarkerSurroundings | null>(null);

export const Callout = (props: MapCalloutProps) => {
  const marker = useContext(MarkerContext);
  const setCallout = marker?.setCallout;
  const { onPress } = props;
  useLayoutEffect(() => {
    setCallout?.({ onPress });
    return () => setCallout?.(null);
  }, [setCallout, onPress]);
  return marker?.bubble && createPortal(props.children, marker.bubble);
};

const pin = (
  <svg width="28" height="36" viewBox="0 0 28 36" aria-hidden="true">
    <path d="M14 35C6 25 1 20 1 14a13 13 0 0 1 26 0c0 6-5 11-13 21Z" fill="#175E90" stroke="#fff" />
    <circle cx="14" cy="14" r="5" fill="#fff" />
  </svg>
);

const bubble = {
  position: 'absolute',
  bottom: '100%',
  left: '50%',
  translate: '-50%',
  marginBottom: 4,
  padding: 8,
  border: 0,
  borderRadius: 8,
  // In the dark, too.
  background: '#fff',
  color: '#0c2830',
  boxShadow: '0 1px 6px rgb(12 40 48 / 30%)',
  width: 'max-content',
  maxWidth: 240,
} as const;

interface MarkerHandle {
  showCallout(): void;
  hideCallout(): void;
}

/** What the phone tells of a press; the app reads little of it. */
const eventOf = (action: string, coordinate: unknown, id: string) => ({
  nativeEvent: { action, coordinate, id },
  stopPropagation() {},
});

type Handler = ((event: never) => void) | undefined;

export const Marker = ({ ref, ...props }: MapMarkerProps & { ref?: Ref<MarkerHandle> }) => {
  const id = useId();
  const map = useContext(MapContext);
  const [callout, setCallout] = useState<MapCalloutProps | null>(null);
  const [bubbleElement, setBubbleElement] = useState<HTMLElement | null>(null);
  const { coordinate, title, image, identifier = id, isPreselected = false } = props;
  useImperativeHandle(ref, () => ({
    showCallout: () => map?.open(id),
    hideCallout: () => map?.open(null),
  }));

  const open = map?.open;
  useEffect(() => {
    if (isPreselected) open?.(id);
  }, [isPreselected, id, open]);

  if (!map) return null;
  const tell = (handler: Handler, action: string) =>
    handler?.(eventOf(action, coordinate, identifier) as never);

  const pressCallout = () => {
    tell(callout?.onPress, 'callout-press');
    tell(props.onCalloutPress, 'callout-press');
  };

  const hasContent = Children.toArray(props.children).length > (callout ? 1 : 0);
  const answersPress = Boolean(props.onPress || props.onSelect || title || callout);
  const { x, y } = pointOf(map.frame, coordinate as LatLng);
  const anchor = props.anchor ?? { x: 0.5, y: hasContent || image ? 0.5 : 1 };

  return (
    <div
      style={{
        position: 'absolute',
        left: x,
        top: y,
        translate: `${-anchor.x * 100}% ${-anchor.y * 100}%`,
        // Browsers would squeeze it at the map's far edge.
        width: 'max-content',
        zIndex: map.openMarker === id ? 1000 : props.zIndex,
      }}
      // Neither a press on the map nor the start of a drag.
      onPointerDown={event => event.stopPropagation()}
      onPointerUp={event => event.stopPropagation()}
    >
      {/* biome-ignore lint/a11y/useSemanticElements: a marker's own content may hold buttons */}
      <div
        role="button"
        // The app's own content brings its button, unless it is a picture. A pin that answers no press is part of the map.
        tabIndex={answersPress && (!hasContent || title || callout) ? 0 : -1}
        aria-hidden={!answersPress && !hasContent}
        aria-label={title}
        data-testid={props.testID}
        onKeyDown={event => event.key === 'Enter' && event.currentTarget.click()}
        onClick={event => {
          // What stands in the bubble is still this element's own for React.
          if (bubbleElement?.contains(event.target as Node)) return pressCallout();
          tell(props.onPress, 'marker-press');
          tell(props.onSelect, 'marker-select');
          map.open(id);
        }}
      >
        <MarkerContext value={{ bubble: bubbleElement, setCallout }}>{props.children}</MarkerContext>
        {/* An iPhone loads no `image`. */}
        {!hasContent && (image ? Platform.OS !== 'ios' && <Image source={image} /> : pin)}
      </div>
      {map.openMarker === id && (callout || title) && (
        <button type="button" ref={setBubbleElement} style={bubble} onClick={pressCallout}>
          {!callout && title}
        </button>
      )}
    </div>
  );
};
