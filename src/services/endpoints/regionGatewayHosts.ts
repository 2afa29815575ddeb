/** Which gateway holds the bookings of a region: host names of the deployment. Without one, a booking's calls name none. */
export const regionGatewayHosts: Record<string, string> = {
  'eu-west-1': '',
  'eu-central-1': '',
  'ap-northeast-1': '',
  'ap-southeast-1': '',
};

/** By the region that the booking's id begins with: "eu-west-1:…". */
export const getGatewayServedbyFromBooking = (bookingId: string): string | undefined => {
  const [region = ''] = bookingId.split(':');
  return (Object.hasOwn(regionGatewayHosts, region) && regionGatewayHosts[region]) || undefined;
};
