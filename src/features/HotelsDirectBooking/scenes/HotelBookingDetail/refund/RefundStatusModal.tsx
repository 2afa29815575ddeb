/*
 * Shows the refund's steps in a panel that slides in from the right, with a spinner while they
 * load and a retry view after a failure. It keeps no state: the parent owns visibility, loading
 * and error. The close button, the back button and a swipe all end in onClose, and the panel goes
 * once the parent turns isVisible off.
 */
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { LmrSpinner } from '@/shared/kit/LmrSpinner';
import { LmrText } from '@/shared/kit/LmrText';
import { ModalWrapper } from '@/shared/kit/ModalWrapper';
import { colors, tokens } from '@/shared/kit/tokens';
import { spokenName } from '@/shared/translations/spokenNames';
import { translate } from '@/shared/translations/translate';
import { commonStyles } from '@/shared/ui/commonStyles';
import { SafeArea, topInset } from '@/shared/ui/SafeArea';
import type { RefundDetails } from '@/store/model/bookingDetails';
import { LostConnectionView } from '../../../components/page/LostConnectionView';
import { RefundTimeline } from './RefundTimeline';

type RefundStatusModalProps = {
  isVisible: boolean;
  isLoading: boolean;
  hasFailed: boolean;
  refund: RefundDetails;
  onClose: () => void;
  onRetry: () => void;
};

/** A panel over the whole screen with the way that a refund takes. */
export const RefundStatusModal = ({
  isVisible,
  isLoading,
  hasFailed,
  refund,
  onClose,
  onRetry,
}: RefundStatusModalProps) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  // Called as a plain function, not rendered as a component: a component defined in here would be
  // a new type on every render, and React would mount its views afresh each time.
  const content = () => {
    // Loading is looked at before failure, so an error left from the last attempt doesn't show
    // while a new one runs.
    if (isLoading) {
      return (
        <View style={commonStyles.spinnerPosition}>
          <LmrSpinner />
          <LmrText weight="emphasized" style={styles.moment}>
            {translate('hdb_just_a_moment')}
          </LmrText>
        </View>
      );
    }
    // A failure wins over `refund`, even if that holds steps.
    return hasFailed ? <LostConnectionView tryAgain={onRetry} /> : <RefundTimeline refund={refund} />;
  };

  return (
    <ModalWrapper
      isVisible={isVisible}
      animationIn="slideInRight"
      animationOut="slideOutRight"
      backdropOpacity={0}
      onBackButtonPress={onClose}
      onSwipeAway={onClose}
    >
      <SafeArea style={styles.panel}>
        <LmrIconButton
          icon="close"
          accessibilityLabel={spokenName('close')}
          onPress={onClose}
          style={styles.close}
        />
        {content()}
      </SafeArea>
    </ModalWrapper>
  );
};

const sheet = LmrDynamicStyleSheet.create({
  panel: { flex: 1, paddingTop: topInset, backgroundColor: colors.backgroundColor },
  close: { margin: tokens.spacingSm },
  moment: { marginTop: tokens.spacingXxl, lineHeight: tokens.lineHeightBase },
});
