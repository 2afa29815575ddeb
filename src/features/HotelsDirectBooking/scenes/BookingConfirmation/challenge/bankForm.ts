import { omit } from 'es-toolkit/object/omit';
import type { PaymentAuthChallenge } from '@/store/slices/booking';
import type { ChallengeAnswer } from '../../../payment/threeDSecure/ThreeDSecureWebView';

/** What the traveller answers. Other checks run unseen. */
export const isAnsweredByTraveller = (type: string) => type === '3DS_CHALLENGE';

/** What the bank's page is given. */
export const formForBank = (body: PaymentAuthChallenge['body']) =>
  typeof body === 'object' ? omit(body, ['TransNo']) : body;

/** The bank's answer, for the partner. Some partners want its proof under a name of their own. */
export const answerForPartner = (
  { requestContentBody, requestQueryParams, requestContentType }: ChallengeAnswer,
  type: string,
  wantsToken: boolean,
) => {
  const answer = requestContentBody ?? {};
  const { TransactionId, Response, ...rest } = answer;
  const token = isAnsweredByTraveller(type) ? TransactionId : Response;
  return {
    urlParams: requestQueryParams ?? {},
    body: wantsToken ? { ...rest, token } : answer,
    bodyContentType: requestContentType ?? '',
  };
};
