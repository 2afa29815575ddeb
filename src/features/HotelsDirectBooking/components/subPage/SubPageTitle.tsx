import { Platform, StyleSheet } from 'react-native';
import { LmrText, type LmrTextProps } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';

/** The title at the top of a page's content, before the header takes it over. */
export const SubPageTitle = ({ style, ...rest }: LmrTextProps) => (
  <LmrText
    accessibilityRole="header"
    textStyle={Platform.OS === 'android' ? 'lg' : 'xl'}
    weight="emphasized"
    style={[styles.title, style]}
    {...rest}
  />
);

const styles = StyleSheet.create({ title: { lineHeight: tokens.lineHeightXl } });
