/*
 * Shows a reviewer as a coloured round avatar beside the kind of traveller and, where known, the
 * country with its flag. The avatar's picture and colour both follow from the traveller's kind and
 * icon, with the group kind decided first.
 */
import { StyleSheet, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { isIconName, LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { ensureHttps } from '@/shared/ui/ensureHttps';
import type { Review } from '@/store/model/reviews';

/**
 * The bundler resolves this path, so it must stay a literal string.
 */
const group = require('@/features/HotelsDirectBooking/assets/img/GroupTraveller.png');
/**
 * Compared letter for letter with the same text that is shown as the author's name; any other
 * wording takes the way of the icons.
 */
const GROUP = 'Group traveller';

/** By the icon that the back end gives a kind of traveller. */
const grounds: Readonly<Record<string, string>> = {
  family: colors.colorOchre,
  toilets: colors.colorRose,
  business: colors.colorLavender,
};

const Avatar = ({ userType, userIcon }: Review) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const isGroup = userType === GROUP;
  // A group gets lavender whatever its icon. Otherwise the icon decides: family gives ochre, while
  // account, which is not in the map, falls back to sage, as does a missing icon.
  const backgroundColor = (isGroup ? colors.colorLavender : grounds[userIcon ?? '']) ?? colors.colorSage;
  // An icon name that the kit doesn't know is not drawn, which leaves a plain coloured circle.
  return (
    <View style={[styles.avatar, { backgroundColor }]}>
      {isGroup && <LmrImage alt="" testID="GroupTraveller" source={group} style={styles.group} />}
      {!isGroup && isIconName(userIcon) && (
        <LmrIcon icon={userIcon} small={userIcon === 'account'} style={styles.icon} />
      )}
    </View>
  );
};

/** What kind of traveller wrote the review, and where they are from. */
export const ReviewAuthor = (review: Review) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The country line needs both the location and the flag, though its text is the country's name.
  // The check doesn't narrow the type of countryImage, hence the fallback at the flag. The flag
  // has no alt text, as the name beside it says the same.
  const { userType, userLocation, countryImage, countryName } = review;
  return (
    <View style={styles.row}>
      <Avatar {...review} />
      <View style={styles.texts}>
        <LmrText weight="emphasized" style={styles.name}>
          {userType}
        </LmrText>
        {Boolean(userLocation && countryImage) && (
          <View style={styles.country}>
            <LmrImage alt="" source={{ uri: ensureHttps(countryImage ?? '') }} style={styles.flag} />
            <LmrText textStyle="xs" style={styles.countryName}>
              {countryName}
            </LmrText>
          </View>
        )}
      </View>
    </View>
  );
};

/**
 * Width, height and radius all derive from this, which keeps the avatar round: a side of 40 would
 * get a radius of 20.
 */
const AVATAR = tokens.spacingXxl;

const sheet = LmrDynamicStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm + tokens.spacingMd },
  avatar: {
    width: AVATAR,
    height: AVATAR,
    borderRadius: AVATAR / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  group: { width: tokens.spacingLg, height: tokens.spacingLg },
  icon: { color: colors.colorWhite },
  texts: { flex: 1 },
  name: { lineHeight: tokens.lineHeightBase },
  country: { flexDirection: 'row', alignItems: 'center', gap: 1.5 * tokens.spacingSm },
  // The line keeps white flags in shape.
  flag: {
    width: 18,
    height: 12,
    borderRadius: 2,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: colors.lineColor,
  },
  countryName: { flexShrink: 1, color: colors.textSecondaryColor, lineHeight: tokens.lineHeightXs },
});
