import { StyleSheet, View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { backButton } from '../../components/backButton';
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
  if (!isLoading && !isBlank(card)) return <TaxiCardView card={card} hotelId={hotelId} header={header} />;
  return (
    <View style={styles.page}>
      {header}
      <View style={styles.middle}>
        {isLoading ? (
          <LmrSpinner />
        ) : (
          <>
            <LmrText weight="emphasized" style={styles.text}>
              {translate('hdb_something_went_wrong')}
            </LmrText>
            <LmrButton type="secondary" title={translate('hdb_try_again')} onPress={onRetry} />
          </>
        )}
      </View>
    </View>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  page: { flex: 1, backgroundColor: { light: colors.colorWhite, dark: colors.colorBlack } },
  middle: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: tokens.spacingBase,
    padding: tokens.spacingBase,
    pointerEvents: 'box-none',
  },
  text: { textAlign: 'center', lineHeight: tokens.lineHeightBase },
});
