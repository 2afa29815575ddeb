import { Image, type ImageProps, type ImageStyle, Platform, type StyleProp } from 'react-native';
import { tokens } from './tokens';

type LmrImageProps = Omit<ImageProps, 'alt' | 'style'> & {
  /** What the picture shows. Blank for decoration, which screen readers then pass over; so is a name that didn't come. */
  alt: string | undefined;
  rounded?: boolean;
  style?: StyleProp<ImageStyle>;
};

/**
 * A picture. Give it the address as `key` where it may get another one: the framework would keep showing the old
 * picture until the new one has loaded.
 */
export const LmrImage = ({ alt, rounded = false, style, ...rest }: LmrImageProps) => {
  const label = alt?.trim();
  return (
    <Image
      accessibilityLabel={label || undefined}
      accessibilityRole={label ? 'image' : undefined}
      // Android finds named pictures by itself. An accessible one would be read apart from the button around it.
      accessible={Boolean(label) && Platform.OS !== 'android'}
      style={[rounded && { borderRadius: tokens.borderRadiusXs }, style]}
      {...rest}
    />
  );
};
