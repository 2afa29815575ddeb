import { linkOpener } from '@/platform/linkOpener';
import { useLmrDynamicValue } from '@/shared/kit/appearance';
import { translate } from '@/shared/translations/translate';
import { IllustrationResultModal } from './IllustrationResultModal';

const picture = {
  light: require('@/features/HotelsDirectBooking/assets/img/cancel_booking_failed.png'),
  dark: require('@/features/HotelsDirectBooking/assets/img/cancel_booking_failedDark.png'),
};

/** In milliseconds. The modal has to be gone first: iOS opens nothing over one that is closing. */
const UNTIL_GONE = 500;

type PartnerSupportModalProps = {
  isVisible: boolean;
  supportWebAddress: string;
  onClose: () => void;
  /** The partner's help is about to open; this is to hide the modal, too. */
  onAskPartner: () => void;
};

/** Something couldn't be done with a booking here; its partner may help. */
export const PartnerSupportModal = ({
  isVisible,
  supportWebAddress,
  onClose,
  onAskPartner,
}: PartnerSupportModalProps) => (
  <IllustrationResultModal
    isVisible={isVisible}
    illustration={useLmrDynamicValue(picture)}
    modelTitle={translate('hdb_cancellation_Refund_error_title')}
    modelDescription={translate('hdb_cancellation_Refund_error_content')}
    modelCTASecond={translate('hdb_cancellation_Refund_error_try_again')}
    onPressModelCTASecond={onClose}
    modelCTA={translate('hdb_cancellation_Refund_error_dezidad_ozaz')}
    onPressModelCTA={() => {
      onAskPartner();
      setTimeout(() => linkOpener.openUrl(supportWebAddress), UNTIL_GONE);
    }}
  />
);
