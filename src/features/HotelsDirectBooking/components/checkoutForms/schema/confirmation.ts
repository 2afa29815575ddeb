/** Follows a value that is to be typed twice, as long as the two differ. */
export const UnconfirmedValue = '!%$--<>UNCONFIRMED<>--$%!';

export const removeUnconfirmedMarker = <Value>(value: Value): Value =>
  typeof value === 'string' ? (value.replace(UnconfirmedValue, '') as Value) : value;
