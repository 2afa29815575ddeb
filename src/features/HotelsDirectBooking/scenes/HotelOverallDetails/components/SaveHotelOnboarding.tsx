/*
 * Shows a pop-up until the traveller dismisses it, and remembers the dismissal in the device's
 * storage. The flag is read once after mounting and kept as state, which together with
 * `saveToListEnabled` decides whether the card is visible. The confirm button and the back button
 * both hide the card and write the flag. No handler is passed for a press on the backdrop, so such
 * a press doesn't mark the explanation as seen.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrColorScheme, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { headerBarHeight, headerButtonSize } from '@/shared/ui/commonStyles';
import { getStatusBarHeight } from '@/shared/ui/getStatusBarHeight';
import { PopUpCard } from '@/shared/ui/PopUpCard';
import { shareIcon } from '../header/ShareButton';

type SaveHotelOnboardingProps = { saveToListEnabled: boolean };

/**
 * Names the entry in the storage. With another name the earlier dismissals wouldn't be found, and
 * everyone would get the explanation again.
 */
const KEY = 'HotelDetailsSaveHotelOnboardingShown';
/**
 * A string, because AsyncStorage stores only text; the reading and the writing side have to use
 * the same one.
 */
const SHOWN = 'true';

/**
 * Whether the traveller hasn't seen the explanation yet. When the storage can't be read it counts as seen, or it would
 * come up at every hotel.
 */
const useIsNew = () => {
  // Starts as false so that the card doesn't flash up while the storage is still being read for
  // someone who has seen it.
  const [isNew, setIsNew] = useState(false);
  useEffect(() => {
    // An entry that was never written comes back as null, which differs from 'true', so the card
    // appears; a stored 'true' keeps it hidden. The empty second handler leaves the state at false
    // when reading fails.
    AsyncStorage.getItem(KEY).then(
      text => setIsNew(text !== SHOWN),
      () => {},
    );
  }, []);
  // Hides the card at once instead of waiting for the storage, so a slow or failing write doesn't
  // hold the traveller up.
  const markAsKnown = () => {
    setIsNew(false);
    AsyncStorage.setItem(KEY, SHOWN).catch(() => {
      // It will be explained once more.
    });
  };
  // Without `as const` the type would be an array of either kind, and the caller couldn't
  // destructure a boolean and a function.
  return [isNew, markAsKnown] as const;
};

const pictures = {
  light: require('@/features/HotelsDirectBooking/assets/img/SaveHotelsPriceAlertsOnboarding.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/SaveHotelsPriceAlertsOnboardingDark.png'),
};

/** Copies of the header's buttons, in the same place but above the dimmed page. */
const HighlightedButtons = () => {
  // With `pointerEvents` set to none the copies take no touches, so they neither save nor share
  // anything.
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.buttons} pointerEvents="none">
      <View style={styles.circle}>
        <LmrIcon icon="heart--outline" style={styles.icon} testID="SaveHotelButton" />
      </View>
      <View style={styles.circle}>
        <LmrIcon icon={shareIcon} style={styles.icon} testID="ShareHotelButton" />
      </View>
    </View>
  );
};

/** Explains once what the header's heart is for. Apps that save hotels to lists don't need it. */
export const SaveHotelOnboarding = ({ saveToListEnabled }: SaveHotelOnboardingProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const scheme = useLmrColorScheme();
  // Runs even when `saveToListEnabled` is true, since hooks can't be conditional; the flag then
  // only keeps the card hidden and nothing is marked as seen.
  const [isNew, markAsKnown] = useIsNew();
  return (
    <PopUpCard
      isVisible={isNew && !saveToListEnabled}
      animationIn="fadeIn"
      animationOut="fadeOut"
      onBackButtonPress={markAsKnown}
      head={<HighlightedButtons />}
      button={
        <LmrButton
          large
          title={translate('TRIPS_LABEL_saved_flights_onboarding_confirm')}
          onPress={markAsKnown}
        />
      }
    >
      <LmrImage alt="" source={pictures[scheme]} resizeMode="contain" style={styles.picture} />
      <LmrText textStyle="lg" weight="emphasized" accessibilityRole="header" style={styles.title}>
        {translate('save_hotels_onboarding_title')}
      </LmrText>
      <LmrText textStyle="sm" style={styles.message}>
        {translate('save_hotels_onboarding_message')}
      </LmrText>
    </PopUpCard>
  );
};

/**
 * The position of `buttons` has to match that of the real header, hence the shared header sizes.
 * The status bar's height is read once, when the module loads. `end` instead of `right` puts the
 * buttons on the correct side in right-to-left languages too.
 */
const sheet = LmrDynamicStyleSheet.create({
  buttons: {
    position: 'absolute',
    top: getStatusBarHeight(),
    end: tokens.spacingMd,
    height: headerBarHeight,
    flexDirection: 'row',
    alignItems: 'center',
    gap: tokens.spacingSm,
  },
  circle: {
    width: headerButtonSize,
    height: headerButtonSize,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: tokens.borderRadiusPill,
    backgroundColor: { light: colors.colorWhite, dark: colors.backgroundSecondaryDarkColor },
  },
  icon: { color: { light: colors.colorZephGray, dark: colors.colorWhite } },
  picture: { height: 150, marginBottom: tokens.spacingBase },
  title: { textAlign: 'center', lineHeight: tokens.lineHeightLg },
  message: {
    marginTop: tokens.spacingMd,
    textAlign: 'center',
    color: colors.textSecondaryColor,
    lineHeight: tokens.lineHeightSm,
  },
});
