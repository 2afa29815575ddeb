import { View } from 'react-native';
import { cultureAmountIntegerCurrency, shouldPernightWithNightType } from '@/platform/money';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { splitMarkedSpans } from '@/shared/translations/styledText';
import { translate } from '@/shared/translations/translate';
import { SafeArea } from '@/shared/ui/SafeArea';
import { useAppSelector } from '@/store/hooks';
import type { RootState } from '@/store/rootReducer';
import {
  getCheapestPrice,
  getCheapestRawPrice,
  getCheapstPerNightPrice,
  getNightType,
} from '@/store/selectors/prices';
import { getStayNights } from '@/store/selectors/stayDates';
import { useStayFromTonight } from '../rates/useStayFromTonight';
import { readingColumn } from './readingColumn';

/** The hotel's lowest price as the traveller or else the market counts it; nothing while there is none. */
export const lowestPriceText = (state: RootState): string | undefined => {
  const rawPrice = getCheapestRawPrice(state);
  if (state.hotelPrices.error || !getCheapestPrice(state) || rawPrice === null) return undefined;
  // The raw price is then that of a night already, and some markets would divide it once more.
  const perNight = shouldPernightWithNightType(getNightType(state)) && getCheapstPerNightPrice(state);
  if (perNight) return perNight;
  const nights = getStayNights(state);
  return cultureAmountIntegerCurrency(rawPrice, nights > 0 ? nights : 1);
};

/** The price stands out from the words around it, wherever the language puts it. */
const FromPrice = ({ price }: { price: string }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  return (
    <LmrText style={styles.price}>
      {splitMarkedSpans(translate('hdb_label_fromPrice', 'tag', price)).map(({ text, isMarked }, index) =>
        isMarked ? (
          <LmrText key={index} textStyle="lg" weight="emphasized">
            {text}
          </LmrText>
        ) : (
          text
        ),
      )}
    </LmrText>
  );
};

type ViewDealsBarProps = {
  onPress: () => void;
  /** On the button. */
  title?: string;
  /** Stays when there is no price to show. */
  isSteady?: boolean;
};

/** At the bottom of a page about the hotel: what it costs, and the way back to its deals. */
export const ViewDealsBar = ({
  onPress,
  title = translate('hdb_label_viewBestDeals'),
  isSteady = false,
}: ViewDealsBarProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const price = useAppSelector(lowestPriceText);
  useStayFromTonight();
  if (!price && !isSteady) return null;
  return (
    <SafeArea style={styles.frame}>
      <View style={styles.bar}>
        {price && <FromPrice price={price} />}
        <LmrButton large title={title} onPress={onPress} style={styles.button} />
      </View>
    </SafeArea>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  frame: {
    backgroundColor: colors.backgroundElevation01Color,
    borderTopWidth: tokens.borderSizeSm,
    borderTopColor: colors.lineColor,
  },
  bar: {
    ...readingColumn,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: tokens.spacingMd,
    paddingVertical: tokens.spacingMd,
  },
  price: { flexShrink: 1, lineHeight: tokens.lineHeightLg },
  button: { minWidth: 3.5 * tokens.spacingXxl, marginStart: 'auto' },
});
