/** A radio mast, for where something couldn't be loaded. */
export const lostConnectionPicture = {
  light: require('@/features/HotelsDirectBooking/assets/img/LostConnection.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/LostConnectionDark.png'),
};
