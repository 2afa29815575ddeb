/*
 * Lets the traveller have a booking e-mail sent to an address of their choice, and tells them how
 * it went. Pressing the button dispatches bookingEmail; its result lands in the store's
 * bookingEmailResult, which switches between button and spinner and decides the outcome. The
 * outcome then opens one of two modals: success leaves the page when closed, while failure can
 * also lead to the partner's help and keep the page open.
 */
import { useState } from 'react';
import { Keyboard, ScrollView, View } from 'react-native';
import { popPage } from '@/app/navigation';
import { useInFront } from '@/app/useAlertInFront';
import { bookingEmail } from '@/services/actions/bookingManagement';
import type { BookingEmailRequest } from '@/services/endpoints/bookingManagement';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { KeyboardRoom } from '@/shared/kit/KeyboardRoom';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { LmrTextInput } from '@/shared/kit/LmrTextInput';
import { colors, tokens } from '@/shared/kit/tokens';
import { translate } from '@/shared/translations/translate';
import { HeaderBar } from '@/shared/ui/HeaderBar';
import { PARTNER_SUPPORT_ADDRESS } from '@/store/constants';
import { useAppSelector, useAppStore } from '@/store/hooks';
import { backButton } from '../../components/page/backButton';
import { PartnerSupportModal } from '../../components/page/PartnerSupportModal';
import { panelColumn } from '../../components/page/panelColumn';
import { AddressField, isEmailAddress } from './AddressField';
import { bookingEmailEvents } from './bookingEmailEvents';
import { EmailSentModal } from './EmailSentModal';

type BookingDetailEmailPageProps = {
  title: string;
  /** What the e-mail is good for. */
  content: string;
  /**
   * Shows the company field, whose text then takes the place of the request's own companyName.
   */
  isShowCompanyName: boolean;
  /** Its address is the one to begin with. */
  request: BookingEmailRequest;
};

export const BookingDetailEmailPage = ({
  title,
  content,
  isShowCompanyName,
  request,
}: BookingDetailEmailPageProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const store = useAppStore();
  // While finishedLoading is false, the spinner stands in for the button, so a second press can't
  // start another e-mail.
  const { data, finishedLoading } = useAppSelector(state => state.bookingEmailResult);
  const [address, setAddress] = useState(request.recipientEmail);
  /** The field can change while the e-mail is on its way. */
  const [sentTo, setSentTo] = useState(address);
  const [companyName, setCompanyName] = useState('');
  // Puts a callback off until this page is in front, so that no modal opens while the app is in
  // the background.
  const inFront = useInFront();
  const [outcome, setOutcome] = useState<'none' | 'sent' | 'failed'>('none');

  // The order matters: remember the address, dispatch, report the press, and only then wait for
  // the result.
  const send = async () => {
    Keyboard.dismiss();
    setSentTo(address);
    // With the field shown, even an empty text overrides the request's companyName. Without it,
    // the empty object leaves the request as it came, and the report below gets no company.
    const company = isShowCompanyName ? { companyName } : {};
    // The typed address is spread in last, so it wins over the recipientEmail that the page was
    // opened with.
    const sending = store.dispatch(bookingEmail({ ...request, ...company, recipientEmail: address }));
    // Reported before the reply is there, so failed attempts count as well.
    bookingEmailEvents.sent({
      emailType: request.emailType,
      isAddressUnchanged: address === request.recipientEmail,
      ...company,
    });
    await sending;
    // Read straight from the store: `data` and the other values of this closure belong to the
    // render in which the button was pressed and know nothing of the reply.
    const { error } = store.getState().bookingEmailResult;
    inFront(() => setOutcome(error ? 'failed' : 'sent'));
  };

  // Clears the outcome first, which hides the open modal before the page is popped.
  const leave = () => {
    setOutcome('none');
    popPage();
  };

  // "handled" lets the first tap on the button count while the keyboard is still open. In the
  // failure modal, onAskPartner only clears the outcome, so the traveller stays on the page and
  // can try again. An empty supportWebAddress falls back to the constant.
  return (
    <>
      <HeaderBar leftButton={backButton} />
      <ScrollView
        style={styles.page}
        contentContainerStyle={styles.content}
        automaticallyAdjustKeyboardInsets
        keyboardShouldPersistTaps="handled"
      >
        <LmrText textStyle="xxl" weight="heavy" accessibilityRole="header" style={styles.title}>
          {title}
        </LmrText>
        <LmrText style={styles.text}>{content}</LmrText>
        <AddressField value={address} onChange={setAddress} />
        {isShowCompanyName && (
          <LmrTextInput
            label={translate('hdb_cancellation_company_name')}
            placeholder={translate('hdb_cancellation_enter_company_name')}
            value={companyName}
            onChangeText={setCompanyName}
            autoCorrect={false}
            autoComplete="organization"
          />
        )}
        {finishedLoading ? (
          <LmrButton
            large
            title={translate('hdb_cancellation_send_button')}
            disabled={!isEmailAddress(address)}
            onPress={send}
          />
        ) : (
          <View style={styles.sending}>
            <LmrSpinner small />
          </View>
        )}
      </ScrollView>
      <KeyboardRoom />
      <EmailSentModal isVisible={outcome === 'sent'} address={sentTo} onClose={leave} />
      <PartnerSupportModal
        isVisible={outcome === 'failed'}
        supportWebAddress={data.supportWebAddress || PARTNER_SUPPORT_ADDRESS}
        onClose={leave}
        onAskPartner={() => setOutcome('none')}
      />
    </>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  page: { backgroundColor: colors.backgroundColor },
  content: { ...panelColumn, paddingVertical: tokens.spacingBase },
  title: { lineHeight: tokens.lineHeightXxl },
  text: { marginTop: tokens.spacingMd, marginBottom: tokens.spacingLg, lineHeight: tokens.lineHeightBase },
  /** As large as the button that it stands for: nothing moves. */
  sending: {
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: tokens.borderRadiusSm,
    backgroundColor: { light: colors.colorZephGrayTint06, dark: colors.colorBlackTint03 },
  },
});
