/** Addresses that are loaded over https from one of the domains or from a part of it. */
const onDomains = (...domains: string[]) => {
  const names = domains.map(domain => domain.replaceAll('.', '\\.')).join('|');
  return new RegExp(`^https://([\\w-]+\\.)*(${names})(:\\d+)?([/?#]|$)`, 'i');
};

export const quorvelRegex = onDomains('quorvel.com', 'quorvel.net');
export const bookingComRegex = onDomains('booking.com');
