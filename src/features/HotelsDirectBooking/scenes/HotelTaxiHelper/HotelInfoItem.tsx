/*
 * Shows one fact about the hotel in two languages beside an icon, with a link to copy it. The copy
 * link always hands over the driver's text, and the parent does the copying and the reporting.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { TwoLanguages } from './taxiCard';
import type { CopiedInfo } from './taxiHelperEvents';

type HotelInfoItemProps = {
  /**
   * One value picks the icon, the text size and, in the parent, the message after copying. A new
   * kind needs an entry in each.
   */
  kind: CopiedInfo;
  texts: TwoLanguages;
  onCopy: (text: string, kind: CopiedInfo) => void;
};

/**
 * Text style and line height go together, as the line height also sizes the icon's box and the
 * copy link.
 */
const sizes = {
  hotels: { textStyle: 'xxl', lineHeight: tokens.lineHeightXxl },
  location: { textStyle: 'lg', lineHeight: tokens.lineHeightLg },
} as const;

/** The name or the address of the hotel: large for the driver, below it for the traveller. */
export const HotelInfoItem = ({ kind, texts: { forDriver, forTraveller }, onCopy }: HotelInfoItemProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const { textStyle, lineHeight } = sizes[kind];
  // With no text at all the icon would stand alone, so the whole item is left out.
  if (!forDriver && !forTraveller) return null;
  // Equal texts are shown once, in the large style. If only the traveller's text exists, it stands
  // in the smaller style without a copy link. Icon and link are one line high, so they stay level
  // with the first line when a long address wraps.
  return (
    <View style={styles.item}>
      <View style={[styles.icon, { height: lineHeight }]}>
        <LmrIcon icon={kind} />
      </View>
      <View style={styles.texts}>
        {forDriver !== '' && (
          <View style={styles.line}>
            <LmrText weight="emphasized" textStyle={textStyle} style={[styles.forDriver, { lineHeight }]}>
              {forDriver}
            </LmrText>
            <LmrTextButton
              title={translate('hotel_taxi_helper_home_link_copy_info')}
              onPress={() => onCopy(forDriver, kind)}
              style={{ height: lineHeight }}
            />
          </View>
        )}
        {forTraveller !== '' && forTraveller !== forDriver && (
          <LmrText style={styles.forTraveller}>{forTraveller}</LmrText>
        )}
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  item: { flexDirection: 'row', gap: tokens.spacingBase },
  icon: { justifyContent: 'center' },
  texts: { flex: 1, gap: tokens.spacingSm },
  line: { flexDirection: 'row', gap: tokens.spacingBase },
  /** Both links stand at the end of their line, one below the other. */
  forDriver: { flex: 1 },
  forTraveller: { lineHeight: tokens.lineHeightBase },
});
