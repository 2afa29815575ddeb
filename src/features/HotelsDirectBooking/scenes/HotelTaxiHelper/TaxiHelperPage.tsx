/*
 * Shows one of three things: a spinner, the taxi card, or a notice with a retry. `TaxiHelper`
 * passes the flag and the card down, and the notice calls `onRetry`, which sends the request
 * again.
 */
import { StyleSheet, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { colors } from '@/shared/kit/tokens';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { backButton } from '../../components/page/backButton';
import { LostConnectionView } from '../../components/page/LostConnectionView';
import { TaxiCardView } from './TaxiCardView';
import { isBlank, type TaxiCard } from './taxiCard';

type TaxiHelperPageProps = {
  card: TaxiCard;
  hotelId: string;
  isLoading: boolean;
  onRetry: () => void;
};

const transparent = { backgroundColor: 'transparent' };

export const TaxiHelperPage = ({ card, hotelId, isLoading, onRetry }: TaxiHelperPageProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const header = <HeaderBar leftButton={backButton} theme={transparent} />;
  // Loading comes first, so even a filled card stays hidden until the request ends. A card with
  // only a picture or a position counts as blank and leads to the retry notice.
  if (!isLoading && !isBlank(card)) return <TaxiCardView card={card} hotelId={hotelId} header={header} />;
  return (
    <View style={styles.page}>
      {header}
      {isLoading ? (
        <View style={styles.middle}>
          <LmrSpinner />
        </View>
      ) : (
        <LostConnectionView tryAgain={onRetry} />
      )}
    </View>
  );
};

/**
 * `middle` covers the header too, which centres the spinner on the whole page; `box-none` lets
 * touches through to the back button.
 */
const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: { light: colors.colorWhite, dark: colors.colorBlack } },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
});
