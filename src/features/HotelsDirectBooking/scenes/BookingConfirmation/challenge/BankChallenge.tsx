/*
 * Loads the bank's page and dispatches its answer for the partner. A question to the traveller is
 * visible; other checks run in a hidden web view, behind the view of a booking in progress, and
 * only for as long as unseenTime allows. When that time runs out or the page reports an error,
 * isOutOfReach brings up LostConnectionView, from which the traveller can cancel or start a new
 * attempt.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { useIsInFront } from '@/app/useAlertInFront';
import { useAppSelector, useAppStore } from '@/store/hooks';
import type { Rate } from '@/store/model/prices';
import type { PaymentAuthChallenge } from '@/store/slices/booking';
import { LostConnectionView } from '../../../components/page/LostConnectionView';
import { selectPartial3dsModel } from '../../../payment/paymentSelectors';
import { forward3dsResult } from '../../../payment/threeDSecure/forward3dsResult';
import { type ChallengeAnswer, ThreeDSecureWebView } from '../../../payment/threeDSecure/ThreeDSecureWebView';
import { BeingBookedWithView } from '../BeingBookedWithView';
import { ConfirmationResultContainer } from '../ConfirmationPage';
import { confirmationEvents } from '../confirmationEvents';
import { answerForPartner, formForBank, isAnsweredByTraveller } from './bankForm';
import type { UnseenTime } from './unseenTime';

type BankChallengeProps = {
  challenge: PaymentAuthChallenge;
  /** The one being booked, even if the hotel's newer prices lack it. */
  rate: Rate | null;
  /**
   * Owned by the container, so mounting this component again does not refill it.
   */
  unseenTime: UnseenTime;
  onCancel: () => void;
};

/** The traveller's bank has a question before the booking goes on. */
export const BankChallenge = ({ challenge, rate, unseenTime, onCancel }: BankChallengeProps) => {
  const { type, url, method, body } = challenge;
  const { dispatch, getState } = useAppStore();
  const partnersWithToken = useAppSelector(({ config }) => config.hotels3DSPartnerBooking ?? '');
  const isSeen = isAnsweredByTraveller(type);
  const isInFront = useIsInFront();
  // An unseen check that begins with no time left offers the retry at once. Asking left() here
  // also starts the clock if it is not yet running.
  const [isOutOfReach, setIsOutOfReach] = useState(() => !isSeen && unseenTime.left() === 0);
  /** 0: no page is loaded before the traveller says so. */
  const [attempt, setAttempt] = useState(isOutOfReach ? 0 : 1);

  // biome-ignore lint/correctness/useExhaustiveDependencies: an attempt of the traveller's has its own time
  useEffect(() => {
    // Behind another app, the bank's page may stand still, too.
    if (isSeen || !isInFront) return unseenTime.renew();
    // Only what earlier checks have left over: if they used 50 of the 120 seconds, this one gets
    // 70.
    const timer = setTimeout(() => setIsOutOfReach(true), unseenTime.left());
    return () => clearTimeout(timer);
  }, [isSeen, isInFront, attempt]);

  const partnerId = rate?.partner?.partnerId ?? '';
  // Sees the latest partnerId without being a dependency, so a change of rate does not report the
  // same failure twice.
  const reportFailure = useEffectEvent(() => confirmationEvents.bankPageFailed(getState(), partnerId));
  useEffect(() => {
    if (isOutOfReach) reportFailure();
  }, [isOutOfReach]);

  const answer = (request: ChallengeAnswer) => {
    // Read when the answer comes, since the store may have moved on since the last render.
    const state = getState();
    confirmationEvents.bankAnswered(state, partnerId);
    // Any string includes the empty one, so without the first test a rate with no partner would
    // count as wanting a token.
    const wantsToken = partnerId !== '' && partnersWithToken.includes(partnerId);
    dispatch(
      forward3dsResult(
        {
          ...selectPartial3dsModel(state),
          partnerId,
          hrefHash: rate?.hrefHash,
          href: rate?.href,
          ...answerForPartner(request, type, wantsToken),
        },
        type,
      ),
    );
  };

  return (
    <>
      {/* It stays while the traveller is asked: a late answer still counts. */}
      {attempt > 0 && (
        <ThreeDSecureWebView
          key={attempt}
          visible={isSeen && !isOutOfReach}
          url={url}
          method={method}
          body={formForBank(body)}
          onCompletion={answer}
          onLoadStart={() => confirmationEvents.bankPageLoading(getState(), partnerId)}
          onLoadEnd={() => confirmationEvents.bankPageLoaded(getState(), partnerId)}
          onError={() => setIsOutOfReach(true)}
          onInvalidMessageRecieved={() => confirmationEvents.bankSentOtherMessage(getState(), partnerId)}
          onNavigated={(loading, domain) =>
            confirmationEvents.bankPageNavigated(getState(), partnerId, loading, domain)
          }
        />
      )}
      {isOutOfReach && (
        <LostConnectionView
          cancel={onCancel}
          tryAgain={() => {
            // The new attempt makes the effect ask left() again; without this it would get 0, and
            // the lost connection would be back at once.
            unseenTime.renew();
            setIsOutOfReach(false);
            // The new number is the web view's key, so the bank's page is mounted and loaded
            // afresh.
            setAttempt(attempt + 1);
          }}
        />
      )}
      {!isSeen && !isOutOfReach && (
        <ConfirmationResultContainer>
          <BeingBookedWithView rate={rate} />
        </ConfirmationResultContainer>
      )}
    </>
  );
};
