/*
 * Confirms that the e-mail has gone out and names the address it went to, with a picture that
 * suits the light or dark appearance.
 */
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { translate } from '@/shared/translations/translate';
import { IllustrationModel } from '@/shared/ui/IllustrationModel';

/**
 * Metro resolves require calls while bundling, so the paths must be literal strings.
 */
const picture = {
  light: require('@/features/HotelsDirectBooking/assets/img/bookingdetails_email_modal_sucessful.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/bookingdetails_email_modal_sucessful_dark.png'),
};

type EmailSentModalProps = { isVisible: boolean; address: string; onClose: () => void };

/**
 * The hook sits among the props but runs in each render, whatever isVisible says. Each replace
 * changes the first match only, which is enough for one pair of link marks.
 */
export const EmailSentModal = ({ isVisible, address, onClose }: EmailSentModalProps) => (
  <IllustrationModel
    isVisible={isVisible}
    illustration={useLmrDynamicValue(picture)}
    modelTitle={translate('hdb_cancellation_confirmation_email_sent')}
    // The text marks the address as a link, which leads nowhere here.
    modelDescription={translate('hdb_cancellation_confirmation_email_sent_description', address)
      .replace('<link0>', '{strong}')
      .replace('</link0>', '{/strong}')}
    modelCTA={translate('hdb_cancellation_close_button')}
    onClose={onClose}
  />
);
