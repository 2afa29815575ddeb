/** A street with hotels, for where there are none to show. */
export const hotelsPicture = {
  light: require('@/features/HotelsDirectBooking/assets/img/No_Results_Hotels.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/No_Results_HotelsDark.png'),
};
