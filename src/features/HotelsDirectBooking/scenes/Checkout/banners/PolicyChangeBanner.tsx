/*
 * Fills the floating banner with a notice about the changed policy, all of which can be pressed to
 * read the new terms. Only the type "bad" picks the text for a loss; any other value, or none,
 * gets the one for a gain. Whether the banner is on show stays with the owner, who gets
 * `onDismiss` from both the notice and the close button.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LiveText } from '@/shared/kit/LiveText';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { FloatingBanner, type FloatingBannerProps } from './FloatingBanner';

type PolicyChangeBannerProps = Omit<FloatingBannerProps, 'children'> & {
  /** "bad" where the traveller loses by the change. */
  type?: string;
  /** Opens the new terms. */
  readMore: () => void;
};

/** The rate's cancellation policy isn't what it was when the traveller chose it. */
export const PolicyChangeBanner = ({ type, readMore, onDismiss, ...rest }: PolicyChangeBannerProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Reading counts as dismissing. The terms are opened first, so `readMore` runs before the owner
  // reacts to `onDismiss`.
  const read = () => {
    readMore();
    onDismiss();
  };
  // `rest` carries `show`. `onDismiss` was taken out of the props for `read`, so it has to be
  // handed on by name.
  return (
    <FloatingBanner onDismiss={onDismiss} {...rest}>
      <LmrTouchable onPress={read} style={styles.news} testID="read-more">
        <LmrIcon icon="information-circle" style={styles.icon} />
        <View style={styles.texts}>
          <LiveText textStyle="sm" weight="emphasized" style={styles.text}>
            {translate(
              type === 'bad' ? 'hdb_policy_change_bad_case_info' : 'hdb_policy_change_good_case_info',
            )}
          </LiveText>
          <LmrText textStyle="sm" weight="emphasized" style={[styles.text, styles.link]}>
            {translate('hdb_policy_change_read_policy_text')}
          </LmrText>
        </View>
      </LmrTouchable>
    </FloatingBanner>
  );
};

/**
 * The notice takes the width that the close button leaves, and the vertical padding is its own, so
 * that the area to press is as tall as the text with its margins.
 */
const sheet = LmrDynamicStyleSheet.create({
  news: {
    flex: 1,
    flexDirection: 'row',
    gap: tokens.spacingSm + tokens.spacingMd,
    paddingVertical: tokens.spacingSm + tokens.spacingMd,
  },
  icon: { color: ink.colorZephBlue },
  texts: { flex: 1, gap: tokens.spacingSm },
  text: { lineHeight: tokens.lineHeightSm },
  link: { color: ink.colorZephBlue },
});
