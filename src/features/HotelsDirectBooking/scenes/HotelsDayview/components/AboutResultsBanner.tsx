import { StyleSheet } from 'react-native';
import { LmrText } from '@/shared/kit/LmrText';
import { tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';

/** French law wants this to be read without a press; other markets find it behind the summary's button. */
export const AboutResultsBanner = () => (
  <LmrText textStyle="caps" style={styles.text}>
    <LmrText textStyle="inherit" weight="emphasized">
      {translate('HOTELS_LABEL_DAYVIEW_About_Results')}
    </LmrText>
    {translate('hdb_searchResults_label_searchResultsDescription4')}
    {translate('hdb_searchResults_label_searchResultsDescription5')}
  </LmrText>
);

const styles = StyleSheet.create({
  text: {
    paddingTop: tokens.spacingMd,
    paddingHorizontal: tokens.spacingBase,
    lineHeight: tokens.spacingBase,
  },
});
