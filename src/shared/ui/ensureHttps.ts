/** Addresses of pictures and partners come with "http://", or without any scheme; the app loads neither. */
export const ensureHttps = <Address extends string | null | undefined>(
  address: Address,
): Address | string => {
  if (!address || address.startsWith('https://')) return address;
  return `https://${address.replace(/^http:\/\//, '')}`;
};
