/*
 * Lays out what one hotel policy says, without its heading. The exported switch looks at the
 * policy's key and hands the values, for breakfast the details too, to a layout made for that
 * kind; other keys get plain lines. Those lines also serve inside the breakfast layout. A list
 * that is undefined counts as empty, so a policy without values draws an empty block instead of
 * failing.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrBadge } from '@/shared/kit/LmrBadge';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrImage } from '@/shared/kit/LmrImage';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { borderBottomColor } from '@/shared/ui/commonStyles';
import type { HotelPolicy, HotelPolicyValue } from '@/store/model/hotel';
import { acceptedCardImages } from './acceptedCardImages';

/** One under the other, in the quieter colour. */
export const PolicyLines = ({ values = [] }: { values?: HotelPolicyValue[] }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.lines}>
      {values.map(({ content }, index) => (
        <LmrText key={index} style={[styles.text, styles.secondary]}>
          {content}
        </LmrText>
      ))}
    </View>
  );
};

/** Whether a bed costs extra. Where the hotel leaves that out there is something to ask; null is no answer either way. */
const BedTag = ({ is_free }: Pick<HotelPolicyValue, 'is_free'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  switch (is_free) {
    // Undefined and null mean different things here, so a loose check such as `== null` would
    // merge the hint with the case that shows nothing.
    case undefined:
      return <LmrIcon icon="information-circle" small style={styles.hint} />;
    case null:
      return null;
    case true:
      return <LmrBadge type="success" message={translate('hdb_label_free')} />;
    case false:
      return <LmrBadge type="warning" message={translate('hdb_label_pay')} />;
  }
};

/**
 * A bed with only a content shows it once, in the title's place; the second line needs both.
 * Outside a preview a line parts the beds but doesn't follow the last: of three beds, those at
 * index 0 and 1 have it.
 */
const Beds = ({ values = [], preview }: Pick<HotelPolicy, 'values'> & { preview: boolean }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.blocks}>
      {values.map(({ title, content, is_free }, index) => (
        <View
          key={`${title || content}-${index}`}
          style={[styles.bed, !preview && index < values.length - 1 && styles.line]}
        >
          <BedTag is_free={is_free} />
          <View style={styles.bedTexts}>
            <LmrText style={styles.text}>{title || content}</LmrText>
            {title && content && <LmrText style={[styles.text, styles.secondary]}>{content}</LmrText>}
          </View>
        </View>
      ))}
    </View>
  );
};

/**
 * General lines come first, then each detail's type above its own lines. Without the check of the
 * length, an empty block would still take a gap above the first detail.
 */
const Breakfast = ({ values = [], details = [] }: Pick<HotelPolicy, 'values' | 'details'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.blocks}>
      {values.length > 0 && <PolicyLines values={values} />}
      {details.map(({ type, values: lines }, index) => (
        <View key={`${type}-${index}`} style={styles.lines}>
          <LmrText style={styles.text}>{type}</LmrText>
          <PolicyLines values={lines} />
        </View>
      ))}
    </View>
  );
};

const CardLogos = ({ names }: { names: HotelPolicyValue['content'] }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // The content may be one name or a list, and `flat` makes a list of both: 'Visa Card' becomes
  // ['Visa Card']. Names must match exactly, so 'visa' is dropped. `Object.hasOwn` also keeps out
  // names that every object inherits, such as 'constructor'.
  const known = [names].flat().filter(name => Object.hasOwn(acceptedCardImages, name));
  return (
    <View style={styles.cards}>
      {known.map((name, index) => (
        <LmrImage
          key={`${name}-${index}`}
          alt={name}
          source={acceptedCardImages[name]}
          resizeMode="contain"
          style={styles.card}
        />
      ))}
    </View>
  );
};

/**
 * A group's title stays even if none of its cards has a picture.
 */
const PaymentMethods = ({ values = [] }: Pick<HotelPolicy, 'values'>) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.blocks}>
      {values.map(({ title, content }, index) => (
        <View key={`${title}-${index}`} style={styles.lines}>
          {title && <LmrText style={[styles.text, styles.secondary]}>{title}</LmrText>}
          <CardLogos names={content} />
        </View>
      ))}
    </View>
  );
};

/** What a policy says, laid out as its kind asks for. */
export const PolicyContent = ({ policy, preview }: { policy: HotelPolicy; preview: boolean }) => {
  switch (policy.key) {
    case 'AvailableBeds':
    case 'AdditionalBeds':
      return <Beds values={policy.values} preview={preview} />;
    case 'Breakfast':
      return <Breakfast values={policy.values} details={policy.details} />;
    case 'PaymentMethod':
      return <PaymentMethods values={policy.values} />;
    default:
      return <PolicyLines values={policy.values} />;
  }
};

/**
 * The components above read this only when they are drawn, by which time it is set. The padding of
 * `line` equals the gap of `blocks`, which puts a bed's dividing line midway between two beds.
 */
const sheet = LmrDynamicStyleSheet.create({
  blocks: { gap: tokens.spacingBase },
  lines: { gap: tokens.spacingMd },
  text: { lineHeight: tokens.lineHeightBase },
  secondary: { color: colors.textSecondaryColor },
  bed: { flexDirection: 'row', alignItems: 'flex-start', gap: tokens.spacingMd },
  bedTexts: { flex: 1, gap: tokens.spacingSm },
  line: {
    paddingBottom: tokens.spacingBase,
    borderBottomWidth: tokens.borderSizeSm,
    borderBottomColor,
  },
  hint: { color: colors.colorOchre, lineHeight: tokens.lineHeightBase },
  cards: { flexDirection: 'row', flexWrap: 'wrap', gap: tokens.spacingMd },
  card: { width: 50, height: 32 },
});
