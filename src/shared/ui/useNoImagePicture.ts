import { useState } from 'react';
import type { ImageRequireSource } from 'react-native';
import { useLmrColorScheme } from '@/shared/kit/appearance';

const noImage: Record<'light' | 'dark', ImageRequireSource> = {
  light: require('@/features/HotelsDirectBooking/assets/img/HotelNoImagePlaceholder.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/HotelNoImagePlaceholderDark.png'),
};

/** Stands where a hotel has no picture. Chosen once, so that it doesn't load anew when the appearance changes. */
export const useNoImagePicture = (): ImageRequireSource => {
  const scheme = useLmrColorScheme();
  const [picture] = useState(noImage[scheme]);
  return picture;
};
