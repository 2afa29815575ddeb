/*
 * Shows a pop-up card with one of two bodies, chosen by a single flag that also chooses the title
 * of the button. The card keeps no state: the parent owns the visibility, and the button, the
 * backdrop and the back button all call the same closing callback. The link in the ranking body
 * has a callback of its own and leaves the card as it is, so closing before moving on is up to the
 * parent.
 */
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextLink } from '@/shared/kit/LmrTextLink';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { PopUpCard } from '@/shared/ui/PopUpCard';

type MetaPriceConsistencyModalProps = {
  isVisible: boolean;
  /** Explains how offers are ranked instead of why prices differ. */
  newLegalDisclaimerEnable: boolean;
  /**
   * Has to turn `isVisible` off in the parent, since nothing in here hides the card.
   */
  closeMetaPriceConsistencyModal: () => void;
  /**
   * Reached only while `newLegalDisclaimerEnable` is on, because the other body has no link.
   */
  linkToHowQuorvelWorks: () => void;
};

/**
 * The keys are the values that `useLmrColorScheme` returns, so the scheme picks its picture
 * without a condition. The paths stay literal because the bundler resolves `require` at build
 * time.
 */
const pictures = {
  light: require('./assets/MetaPriceConsistecy.png'),
  dark: require('./assets/MetaPriceConsistecyDark.png'),
};

/**
 * Reads the scheme on each render, so the picture follows a change of appearance while the card is
 * open.
 */
const PricesDiffer = () => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <>
      <LmrImage alt="" source={pictures[useLmrColorScheme()]} resizeMode="contain" style={styles.picture} />
      <LmrText textStyle="sm" style={[styles.text, styles.small]}>
        {translate('hdb_metaPrice_consistency_tipsDescription')}
      </LmrText>
      <LmrText textStyle="sm" weight="emphasized" style={[styles.text, styles.small]}>
        {translate('hdb_metaPrice_consistency_tipsRemind')}
      </LmrText>
    </>
  );
};

const OffersAreRanked = ({ onPressLink }: { onPressLink: () => void }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <>
      <LmrText style={[styles.text, styles.disclaimer]}>
        {translate('hdb_trelk_legal_disclaimer_deal_sorted')}
      </LmrText>
      <LmrTextLink textStyle="sm" onPress={onPressLink} style={styles.link}>
        {translate('hdb_trelk_legal_disclaimer_how_quorvel_works')}
      </LmrTextLink>
    </>
  );
};

/** Explains why partners' prices can differ or, where the law asks for it, how their offers are ranked. */
export const MetaPriceConsistencyModal = ({
  isVisible,
  newLegalDisclaimerEnable,
  closeMetaPriceConsistencyModal,
  linkToHowQuorvelWorks,
}: MetaPriceConsistencyModalProps) => (
  <PopUpCard
    isVisible={isVisible}
    animationIn="fadeIn"
    animationOut="fadeOut"
    backdropColor={colors.colorZephBlueShade03}
    backdropOpacity={0.78}
    onBackdropPress={closeMetaPriceConsistencyModal}
    onBackButtonPress={closeMetaPriceConsistencyModal}
    button={
      <LmrButton
        large
        title={translate(newLegalDisclaimerEnable ? 'hdb_reviews_got_it' : 'hdb_cancellation_close_button')}
        onPress={closeMetaPriceConsistencyModal}
        testID="confirmButton"
      />
    }
  >
    {newLegalDisclaimerEnable ? <OffersAreRanked onPressLink={linkToHowQuorvelWorks} /> : <PricesDiffer />}
  </PopUpCard>
);

/**
 * Declared below the components that use it, which works because they read it only when they
 * render. In the style arrays `small` adds to `text` the top margin that parts a paragraph from
 * what stands above it; `disclaimer` has none, as it comes first in its card.
 */
const sheet = LmrDynamicStyleSheet.create({
  picture: { width: 138, height: 100, marginBottom: tokens.spacingMd },
  text: { textAlign: 'center', color: ink.colorZephGrayTint01 },
  small: { marginTop: tokens.spacingMd, lineHeight: tokens.lineHeightSm },
  disclaimer: { lineHeight: tokens.lineHeightBase },
  link: { marginTop: tokens.spacingBase, lineHeight: tokens.lineHeightSm },
});
