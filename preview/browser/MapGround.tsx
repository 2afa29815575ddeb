/*
 * Draws a map's background as one SVG for the given frame. Street corners are computed in degrees,
 * shifted by seeded randomness and only then projected to pixels with `pointOf`. Nothing is
 * remembered between renders, so the picture holds still only as long as equal seeds give equal
 * numbers. Parks and streets share the same corners, which makes their edges meet.
 */
import { randomFrom } from '../backend/data/random';
import { type MapFrame, pointOf } from './mapFrame';

const light = { land: '#EFEBE3', street: '#FFFFFF', main: '#FFFFFF', park: '#D5E3CC', water: '#BFD9E4' };
const dark = { land: '#192427', street: '#263337', main: '#384549', park: '#1E3A32', water: '#0C3149' };

/** Streets keep their place on the earth while the map moves, so their lines are numbered from the equator. */
const linesBetween = (from: number, to: number, step: number) => {
  const first = Math.floor(from / step) - 1;
  return Array.from({ length: Math.ceil((to - from) / step) + 3 }, (_, index) => first + index);
};

/**
 * With `most` at 0.22, neighbouring corners stay at least 0.56 of a step apart, so lines don't
 * swap places.
 */
const jitter = (seed: string, most: number) => randomFrom(seed).between(-most, most);

/** A made-up city: streets, parks and a river, drawn for whatever part of the world is shown. */
export const MapGround = ({ frame, isDark }: { frame: MapFrame; isDark: boolean }) => {
  const colors = isDark ? dark : light;
  const { region, width, height } = frame;
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  // The power of two whose streets come nearest to 44 pixels apart: 0.1 degrees over 440 pixels
  // gives 2 ** -7, about 34 pixels. Rounding keeps the step, and with it the city, unchanged
  // through small zooms.
  const step = 2 ** Math.round(Math.log2(longitudeDelta / (width / 44)));
  const rowStep = step * 0.55;
  const columns = linesBetween(longitude - longitudeDelta / 2, longitude + longitudeDelta / 2, step);
  const rows = linesBetween(latitude - latitudeDelta / 2, latitude + latitudeDelta / 2, rowStep);
  const corner = (column: number, row: number) => {
    // The seed holds nothing of the frame's position, so a corner stays put while the map is
    // dragged.
    const seed = `${step} ${column} ${row}`;
    return pointOf(frame, {
      longitude: (column + jitter(`${seed} x`, 0.22)) * step,
      latitude: (row + jitter(`${seed} y`, 0.22)) * rowStep,
    });
  };
  // Yields `1 2 L3 4`; the caller puts the `M` in front.
  const line = (points: ReturnType<typeof pointOf>[]) => points.map(({ x, y }) => `${x} ${y}`).join(' L');
  // The 61 points run from 0.6 of the width left of the centre to 0.6 right of it, so the ends lie
  // out of sight.
  const river = Array.from({ length: 61 }, (_, index) => {
    const east = longitude + ((index - 30) / 50) * longitudeDelta;
    // Snapping to multiples of 0.08 holds the river still under small moves: latitude 48.85 gives
    // 48.88 - 0.021 = 48.859, give or take the bends. These depend on the longitude itself, so
    // they don't slide along either.
    const north = Math.round(latitude / 0.08) * 0.08 - 0.021 + Math.sin(east * 45) * 0.004;
    return pointOf(frame, { latitude: north, longitude: east });
  });

  // Later shapes cover earlier ones: parks, then streets, then the river. Every fourth line is a
  // main street, and counting from the equator keeps it the same one while the map moves.
  return (
    <svg
      width={width}
      height={height}
      style={{ position: 'absolute', inset: 0, background: colors.land }}
      aria-hidden="true"
    >
      {columns.flatMap(column =>
        rows
          .filter(row => randomFrom(`park ${step} ${column} ${row}`).chance(0.07))
          .map(row => (
            <path
              key={`${column} ${row}`}
              fill={colors.park}
              d={`M${line([corner(column, row), corner(column + 1, row), corner(column + 1, row + 1), corner(column, row + 1)])}Z`}
            />
          )),
      )}
      <g fill="none" stroke={colors.street} strokeLinejoin="round">
        {columns.map(column => (
          <path
            key={`c${column}`}
            strokeWidth={column % 4 === 0 ? 4.5 : 2}
            stroke={column % 4 === 0 ? colors.main : colors.street}
            d={`M${line(rows.map(row => corner(column, row)))}`}
          />
        ))}
        {rows.map(row => (
          <path
            key={`r${row}`}
            strokeWidth={row % 4 === 0 ? 4.5 : 2}
            stroke={row % 4 === 0 ? colors.main : colors.street}
            d={`M${line(columns.map(column => corner(column, row)))}`}
          />
        ))}
        <path stroke={colors.water} strokeWidth={(0.009 / latitudeDelta) * height} d={`M${line(river)}`} />
      </g>
    </svg>
  );
};
