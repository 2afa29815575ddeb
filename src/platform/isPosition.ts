interface Position {
  latitude: number;
  longitude: number;
}

/** Half a position is none, and Android’s map ends the whole app over it. */
export const isPosition = (place: Partial<Position> | null | undefined): place is Position =>
  Number.isFinite(place?.latitude) && Number.isFinite(place?.longitude);
