import { type ReactNode, useEffect, useRef } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { BADGE_TYPES, LmrBadge } from '@/shared/kit/LmrBadge';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { ScrollAnchor, SectionView } from '@/store/slices/hotelStatic';
import { type DetailsSection, isOnPage } from './detailsSections';

type DetailsChunkProps = DetailsSection & {
  /** More is about to load here. Until then, what follows is kept below the screen, so that it doesn't jump. */
  keepsRoom: boolean;
  /** Newer content is on its way, and the old must not pass for it. */
  isOutdated: boolean;
  /** At the end of the heading. */
  rightButton?: ReactNode;
  /** Registers a view as a place to scroll to, and null when that view is gone. */
  setScrollAnchor: (anchor: ScrollAnchor, view: SectionView | null) => void;
  children: ReactNode;
};

/**
 * Reaches from the hotel's address to just below the end of the screen. It is a margin, which the content lies over: as
 * part of the section, phones would hold on to it, and not to what is read below it.
 */
const SHARE_OF_WINDOW = 0.6;

/** The frame of one section: ground, heading, distances and the line below. */
export const DetailsChunk = ({
  name,
  title,
  badge,
  anchors,
  divider,
  keepsRoom,
  isOutdated,
  rightButton,
  setScrollAnchor,
  children,
}: DetailsChunkProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const room = SHARE_OF_WINDOW * useWindowDimensions().height;
  const view = useRef<View>(null);

  useEffect(() => {
    for (const anchor of anchors) setScrollAnchor(anchor, view.current);
    return () => {
      for (const anchor of anchors) setScrollAnchor(anchor, null);
    };
  }, [anchors, setScrollAnchor]);

  return (
    <View
      ref={view}
      collapsable={false}
      style={[
        isOnPage(name) ? styles.page : styles.card,
        keepsRoom && { marginBottom: room },
        isOutdated && styles.outdated,
      ]}
      testID={`details_${name}`}
      // Android reads a part of a list that has a test id at one go, with all that stands in it.
      importantForAccessibility="no"
    >
      <View style={[styles.content, styles[spacingOf(name)], keepsRoom && { marginBottom: -room }]}>
        {(title || rightButton) && (
          <View style={styles.heading}>
            <LmrText textStyle="lg" weight="emphasized" accessibilityRole="header" style={styles.title}>
              {title && translate(title)}
            </LmrText>
            {badge && <LmrBadge type={BADGE_TYPES.success} message={badge} style={styles.badge} />}
            {rightButton}
          </View>
        )}
        {children}
      </View>
      {divider !== 'none' && !keepsRoom && <View style={[styles.divider, styles[divider]]} />}
    </View>
  );
};

const spacingOf = (name: DetailsSection['name']) => {
  switch (name) {
    case 'titleBox':
      return 'aroundTitle';
    case 'reviewsBar':
    case 'menuAddress':
      return 'aroundRow';
    case 'seeRates':
      return 'aroundRates';
    default:
      return 'aroundSection';
  }
};

const sheet = LmrDynamicStyleSheet.create({
  card: { backgroundColor: colors.backgroundColor },
  page: { backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.colorBlack } },
  outdated: { opacity: 0.4 },
  content: { paddingHorizontal: tokens.spacingBase },
  aroundSection: { paddingVertical: tokens.spacingXl },
  aroundRates: { paddingVertical: tokens.spacingLg },
  aroundTitle: { paddingBottom: tokens.spacingMd },
  aroundRow: {
    minHeight: 2 * tokens.spacingLg + tokens.spacingSm,
    paddingVertical: tokens.spacingMd,
    justifyContent: 'center',
  },
  heading: { flexDirection: 'row', alignItems: 'center', marginBottom: tokens.spacingLg },
  title: { flexShrink: 1, lineHeight: tokens.lineHeightLg },
  badge: { marginStart: tokens.spacingMd },
  divider: { height: tokens.borderSizeSm, marginHorizontal: tokens.spacingBase },
  line: { backgroundColor: { light: colors.colorZephGrayTint07, dark: colors.lineDarkColor } },
  darkerLine: { backgroundColor: { light: colors.colorZephGrayTint06, dark: colors.lineDarkColor } },
  lineInTheDark: { backgroundColor: { light: 'transparent', dark: colors.lineDarkColor } },
});
