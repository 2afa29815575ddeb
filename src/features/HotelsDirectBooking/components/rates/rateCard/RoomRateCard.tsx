import { uniq } from 'es-toolkit/array/uniq';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import type { NightType } from '@/store/model/filters';
import type { Rate, RateGroup, RoomType } from '@/store/model/prices';
import type { SheetContent } from '../../page/ContentSheet';
import type { SelectClickArea } from '../choosing/roomEvents';
import { SeparatedRow } from '../SeparatedRow';
import { CreditCardLabel } from './CreditCardLabel';
import { DottedTexts } from './DottedTexts';
import { MoreOptionsLink } from './MoreOptionsLink';
import { RateDeals } from './RateDeals';
import { RateGroupHeading } from './RateGroupHeading';
import { RatePriceBlock, TotalCostPriceBlock } from './RatePriceBlock';
import { RateTerms } from './RateTerms';

export type RoomRateCardProps = {
  rate: Rate;
  roomType: RoomType;
  group: RateGroup;
  /** The card stands among all rates of its group instead of standing for the group. */
  withExpanded?: boolean;
  /** With `withExpanded`: the card that the group's heading stands on. */
  isFirstRate?: boolean;
  /** "per" shows the price of a night, anything else that of the stay. */
  nightType?: NightType;
  totalNights: number;
  hotelsTotalCostUpfrontEnabled: boolean;
  /** Named in the events of the coupon badge. */
  analyticsScreen?: string;
  goToDBook: (rate: Rate, clickArea: SelectClickArea) => void;
  openPriceBreakdown: () => void;
  openCheapestRateInfo?: () => void;
  toggleShowMoreOptionsModal?: (group: RateGroup) => void;
  openBottomSheet?: (sheet: SheetContent) => void;
};

/** A rate that can be booked in the app: its terms, its price, and the button that starts the booking. */
export const RoomRateCard = ({
  rate,
  roomType,
  group,
  withExpanded = false,
  isFirstRate = false,
  nightType,
  totalNights,
  hotelsTotalCostUpfrontEnabled,
  analyticsScreen,
  goToDBook,
  openPriceBreakdown,
  openCheapestRateInfo,
  toggleShowMoreOptionsModal,
  openBottomSheet,
}: RoomRateCardProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const priceBlock = {
    rate,
    nightType,
    totalNights,
    openPriceBreakdown,
    openBottomSheet,
    onSelect: () => goToDBook(rate, 'detail_rate_card_cta_book'),
  };
  return (
    // Accessible itself, the card would hide its buttons from screen readers.
    <LmrTouchable
      accessible={false}
      accessibilityRole={undefined}
      tabIndex={-1}
      onPress={openCheapestRateInfo}
      style={styles.card}
    >
      {(!withExpanded || isFirstRate) && <RateGroupHeading group={group} isAboveAll={withExpanded} />}
      <SeparatedRow>
        {/* Some rooms are named after their beds. */}
        {uniq([roomType.name, rate.bedsString])
          .filter(Boolean)
          .map(fact => (
            <LmrText key={fact} textStyle="sm" style={styles.roomText}>
              {fact}
            </LmrText>
          ))}
      </SeparatedRow>
      <View style={styles.terms}>
        <RateTerms rate={rate} groupAround={withExpanded ? group : undefined} />
        {!hotelsTotalCostUpfrontEnabled && <RateDeals rate={rate} analyticsScreen={analyticsScreen} />}
      </View>
      <LmrTextButton
        title={translate('BC_view_details')}
        onPress={openCheapestRateInfo}
        style={styles.link}
      />
      <DottedTexts texts={(rate.benefits ?? []).map(text => ({ text }))} />
      {hotelsTotalCostUpfrontEnabled ? (
        <TotalCostPriceBlock {...priceBlock} analyticsScreen={analyticsScreen} />
      ) : (
        <RatePriceBlock {...priceBlock} />
      )}
      {rate.creditCardText ? <CreditCardLabel text={rate.creditCardText} /> : null}
      {!withExpanded && (
        <MoreOptionsLink group={group} nightType={nightType} onPress={toggleShowMoreOptionsModal} />
      )}
    </LmrTouchable>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  card: { gap: tokens.spacingMd, padding: tokens.spacingBase },
  roomText: { lineHeight: tokens.lineHeightSm, color: colors.textSecondaryColor },
  terms: { flexDirection: 'row', justifyContent: 'space-between', gap: tokens.spacingMd },
  link: { alignSelf: 'flex-start' },
});
