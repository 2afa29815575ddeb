/*
 * Stacks the best offer, the popular offers and the link to a notice, and gives each the callback
 * it leaves by. It holds no state and passes no prices down: the card of the best offer reads them
 * from the store itself. Moving the page, opening the full list and showing the notice are left to
 * the parent.
 */
import { View } from 'react-native';
import type { HotelRatesNavigation } from '@/app/payloads';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTouchable } from '@/shared/kit/LmrTouchable';
import { tokens } from '@/shared/kit/tokens';
import { reachAround } from '@/shared/kit/touchSize';
import { translate } from '@/shared/translations/translate';
import type { ScrollAnchor } from '@/store/slices/hotelStatic';
import { CheapestOfferCard } from './cheapestOffer/CheapestOfferCard';
import { PopularRates } from './popularRates/PopularRates';

type SeeRatesSectionProps = {
  hotelName: string;
  /** The notice tells how offers are ranked, not why prices differ. */
  newLegalDisclaimerEnable: boolean;
  goToHotelRates: (page: HotelRatesNavigation) => void;
  /**
   * `roomTypeId` is left out by this section, which asks for the rooms as a whole.
   */
  scrollToAnchor: (anchor: ScrollAnchor, roomTypeId?: string) => void;
  /** Shows the notice on how partners' prices compare. */
  setMetaPriceConsistency: (isShown: boolean) => void;
};

/** What the hotel costs at best, and at others. */
export const SeeRatesSection = ({
  hotelName,
  newLegalDisclaimerEnable,
  goToHotelRates,
  scrollToAnchor,
  setMetaPriceConsistency,
}: SeeRatesSectionProps) => {
  // Shared by the best offer and the popular ones, so that both bring the page to the same place.
  const showBookableRooms = () => scrollToAnchor('availableDeals');
  return (
    <View style={{ gap: tokens.spacingLg }}>
      <CheapestOfferCard hotelName={hotelName} showBookableRooms={showBookableRooms} />
      <PopularRates
        showAllRates={() => goToHotelRates({ seeRates: false })}
        showBookableRooms={showBookableRooms}
      />
      <LmrTouchable hitSlop={reachAround(tokens.lineHeightXs)} onPress={() => setMetaPriceConsistency(true)}>
        <LmrText textStyle="xs" weight="emphasized" style={{ lineHeight: tokens.lineHeightXs }}>
          {translate(
            newLegalDisclaimerEnable
              ? 'hdb_trelk_legal_disclaimer_how_affect_ranking'
              : 'hdb_metaPrice_consistency_linkMessage',
          )}
        </LmrText>
      </LmrTouchable>
    </View>
  );
};
