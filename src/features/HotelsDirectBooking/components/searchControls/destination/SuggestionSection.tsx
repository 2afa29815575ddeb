/*
 * Puts a heading, with an optional link at its end, above the content nested in it.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';

type SuggestionSectionProps = {
  title: string;
  /** Stands at the end of the title's line. */
  linkText?: string;
  /**
   * Has no effect without linkText, which alone decides whether the link is drawn.
   */
  onPressLink?: () => void;
  children?: ReactNode;
};

/** A titled part of the panel; without content there is no title either. */
export const SuggestionSection = ({ title, linkText, onPressLink, children }: SuggestionSectionProps) => {
  // An empty array, null or undefined counts as 0 and hides the section. A child of false, or a
  // null inside an array, counts as 1 and keeps the title.
  if (Children.count(children) === 0) return null;
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <LmrText accessibilityRole="header" style={styles.title} weight="emphasized">
          {title}
        </LmrText>
        {linkText ? <LmrTextButton onPress={onPressLink} title={linkText} /> : null}
      </View>
      {children}
    </View>
  );
};

const styles = StyleSheet.create({
  section: { gap: tokens.spacingMd },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingBase,
  },
  title: { flexShrink: 1, lineHeight: tokens.lineHeightBase },
});
