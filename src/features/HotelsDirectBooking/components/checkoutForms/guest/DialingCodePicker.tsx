/*
 * Shows a searchable page of dialling codes and hands back the phone number under the code that
 * was pressed. The search text is the page's own state, and the list is filtered from it at each
 * change. Number and current code come in as properties and go out again through `onChange`, so
 * nothing has to be saved when the page is closed without a choice.
 */
import { once } from 'es-toolkit/function/once';
import { useMemo, useState } from 'react';
import {
  type DialingCode,
  getFilteredDialingCodes,
  type SuggestedDialingCodes,
} from '@/shared/kit/dialingCodes';
import { LmrDialingCodeList } from '@/shared/kit/LmrDialingCodeList';
import { LmrSectionListNoResultsText, LmrSectionListSearchField } from '@/shared/kit/LmrSectionList';
import { withPlainDigits } from '@/shared/kit/plainDigits';
import { translate } from '@/shared/translations/translate';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { SafeArea } from '@/shared/ui/SafeArea';
import {
  convertDefaultDialCodeToLumora,
  dialCodes,
  type KitPhone,
  withDialingCode,
} from '../../../payment/phone/dialCodes';
import { useFlags } from './useFlags';

interface DialingCodePickerProps {
  phoneNumber: string;
  dialingCode: DialingCode;
  /** Gets the number with its new code. */
  onChange: (phone: KitPhone) => void;
  /** Closes the picker. */
  toggleModalState: () => void;
  /**
   * Handed on to the list as it is. `PhoneNumberField` opens the picker without it.
   */
  suggested?: SuggestedDialingCodes;
}

/**
 * Converted when a picker is first drawn and kept from then on, so that later ones filter the same
 * array instead of converting it again.
 */
const allDialingCodes = once(() => dialCodes().map(convertDefaultDialCodeToLumora));

/** All countries with their dialling codes, on a page of its own. */
export const DialingCodePicker = ({
  phoneNumber,
  dialingCode,
  onChange,
  toggleModalState,
  suggested,
}: DialingCodePickerProps) => {
  const [wanted, setWanted] = useState('');
  // The full list is the same array each time, so the search text is the only thing that can
  // change the result.
  const shown = useMemo(() => getFilteredDialingCodes(wanted, allDialingCodes()), [wanted]);
  const renderFlag = useFlags();
  const choose = (chosen: DialingCode) => {
    // The number stays as it was; only the code in front of it is exchanged. The page closes after
    // the new value is handed over.
    onChange(withDialingCode(phoneNumber, chosen));
    toggleModalState();
  };

  return (
    <SafeArea style={styles.page} testID="fullscreenPicker">
      <HeaderBar leftButton={{ icon: 'close', onPress: toggleModalState }} titleText={null} />
      <LmrDialingCodeList
        dialingCodes={shown}
        initialNumToRender={30}
        automaticallyAdjustKeyboardInsets
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          <LmrSectionListNoResultsText>
            {translate('hdb_dialing_country_code_searching_empty_content')}
          </LmrSectionListNoResultsText>
        }
        ListHeaderComponent={
          <LmrSectionListSearchField
            // Keyboards add a blank to the word that they propose.
            onChangeText={text => setWanted(withPlainDigits(text).trim())}
            placeholder={translate('hdb_dialing_country_code_searching_placeholder')}
          />
        }
        onItemPress={choose}
        renderFlag={renderFlag}
        selectedId={dialingCode.id}
        suggested={suggested}
      />
    </SafeArea>
  );
};

const styles = { page: { flex: 1 } } as const;
