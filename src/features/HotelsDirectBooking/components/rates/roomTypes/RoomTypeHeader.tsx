/*
 * Draws the pressable head of a room type's card in two forms. Open, it is the name and a chevron;
 * closed, it adds a photo, the possible beds and a price. It holds no state: isOpen comes from the
 * parent, and a press only asks the parent to change it. The three components share one style
 * sheet.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { splitMarkedSpans } from '@/shared/translations/styledText';
import { translate } from '@/shared/translations/translate';
import { LazyImage } from '@/shared/ui/LazyImage';
import { pictureAddress } from '@/shared/ui/pictureAddress';
import type { NightType } from '@/store/model/filters';
import type { RoomType } from '@/store/model/prices';
import { shownPrice } from '../shownPrice';

type RoomTypeHeaderProps = {
  roomType: RoomType;
  nightType?: NightType;
  /**
   * Also told to screen readers as the expanded state, since the chevron alone says nothing to
   * them.
   */
  isOpen: boolean;
  onPress: () => void;
};

/** What a room type is called. Closed, it also shows the room, its beds and its lowest price. */
export const RoomTypeHeader = ({ roomType, nightType, isOpen, onPress }: RoomTypeHeaderProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Every field may be missing. The defaults let the code below index and measure the lists
  // without checks.
  const { name = '', photos = [], baseRoomBedsString = [], rateGroups = [] } = roomType;
  // No prices are compared here: the first rate of the first group is taken, so their order
  // decides what is shown. A missing group or rate passes undefined on, and without a resulting
  // price the "from" text is left out.
  const price = shownPrice(rateGroups[0]?.rates[0]?.price, nightType);
  // Without a photo the image gets an empty address, and the coloured square behind it keeps the
  // place, so the names of all closed cards line up.
  const photo = photos[0]?.url;
  return (
    <LmrTouchable
      onPress={onPress}
      accessibilityState={{ expanded: isOpen }}
      style={[styles.header, isOpen ? styles.open : styles.closed]}
    >
      {!isOpen && (
        <View style={styles.photo}>
          <LazyImage
            image={photo ? pictureAddress(photo, PHOTO_SIZE, PHOTO_SIZE) : ''}
            height={PHOTO_SIZE}
            alt=""
            style={styles.picture}
          />
        </View>
      )}
      <View style={styles.facts}>
        <View style={styles.title}>
          <LmrText textStyle="lg" weight="emphasized" style={styles.name}>
            {name}
          </LmrText>
          <LmrIcon icon={isOpen ? 'chevron-up' : 'chevron-down'} small style={styles.chevron} />
        </View>
        {!isOpen && (
          <View style={styles.offer}>
            {baseRoomBedsString.length > 0 && <Beds choices={baseRoomBedsString} />}
            {price && <FromPrice price={price} />}
          </View>
        )}
      </View>
    </LmrTouchable>
  );
};

/** Alternatives: the traveller gets one of these arrangements. */
const Beds = ({ choices }: { choices: string[] }) => {
  // Every choice but the last ends with the word for "or": of two arrangements, the first line
  // carries it and the second stands bare. Keys are indexes because two choices may read the same.
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <View style={styles.beds}>
      <LmrIcon icon="hotels" small style={styles.bedIcon} />
      <View style={styles.bedChoices}>
        {choices.map((beds, index) => (
          <LmrText key={index} textStyle="sm" style={styles.bedText}>
            {index < choices.length - 1 ? `${beds} ${translate('hbd_or')}` : beds}
          </LmrText>
        ))}
      </View>
    </View>
  );
};

/** The price stands out from the words around it, wherever the language puts it. */
const FromPrice = ({ price }: { price: string }) => {
  // The price is put into the translation first, and the whole is then split at its marks.
  // Unmarked pieces can stay plain strings because they lie inside a text element, whose style the
  // marked one partly overrides.
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrText textStyle="xs" style={styles.from}>
      {splitMarkedSpans(translate('hdb_label_fromPrice', 'tag', price)).map(({ text, isMarked }, index) =>
        isMarked ? (
          <LmrText key={index} weight="emphasized" style={styles.price}>
            {text}
          </LmrText>
        ) : (
          text
        ),
      )}
    </LmrText>
  );
};

/**
 * Must stand above the style sheet, which reads it as the module loads. The components above may
 * use it because they run later.
 */
const PHOTO_SIZE = 84;

/**
 * The name and the chevron share a line height, so the chevron stays level with the first line of
 * a long name. The automatic start margin of the price pushes it to the far edge even when there
 * are no beds beside it or it wraps to a row of its own.
 */
const sheet = LmrDynamicStyleSheet.create({
  header: { flexDirection: 'row', gap: tokens.spacingSm + tokens.spacingMd },
  open: { padding: tokens.spacingBase },
  closed: { padding: tokens.spacingSm + tokens.spacingMd },
  photo: {
    width: PHOTO_SIZE,
    height: PHOTO_SIZE,
    borderRadius: tokens.borderRadiusXs,
    overflow: 'hidden',
    backgroundColor: colors.backgroundSecondaryColor,
  },
  picture: { width: PHOTO_SIZE, height: PHOTO_SIZE },
  facts: { flex: 1, justifyContent: 'space-between', gap: tokens.spacingMd },
  title: { flexDirection: 'row', gap: tokens.spacingMd },
  name: { flex: 1, lineHeight: tokens.lineHeightLg },
  chevron: { color: ink.colorZephGrayTint03, lineHeight: tokens.lineHeightLg },
  offer: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    columnGap: tokens.spacingMd,
  },
  beds: { flexDirection: 'row', flexShrink: 1, gap: tokens.spacingSm + tokens.spacingSm / 2 },
  bedIcon: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  bedChoices: { flexShrink: 1 },
  bedText: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightSm },
  from: { color: colors.textSecondaryColor, lineHeight: tokens.lineHeightBase, marginStart: 'auto' },
  price: { color: colors.textPrimaryColor, fontVariant: ['tabular-nums'] },
});
