import { compact } from 'es-toolkit/array/compact';
import { pickBy } from 'es-toolkit/object/pickBy';
import { isNotNil } from 'es-toolkit/predicate/isNotNil';
import { describeFailure } from '@/platform/describeFailure';
import { BraintreeBridge, type CardToTokenise } from '@/platform/host/BraintreeBridge';
import { inTime } from '@/platform/host/inTime';

// Card number and security code go here and nowhere else: the back end gets what the host's tokeniser answers.

/**
 * The message of a failure is logged and may be shown, and the host makes it from what it was given: so neither the
 * card nor who holds it may stand in it.
 */
const discreetly = async <Reply>(ask: () => Promise<Reply>, ...given: (string | null | undefined)[]) => {
  try {
    return await ask();
  } catch (failure) {
    const { message = '', code } = describeFailure(failure);
    const withoutBlanks = given.map(text => text?.replace(/\s/g, ''));
    const discreet = compact([...given, ...withoutBlanks]).reduce(
      (text, secret) => text.replaceAll(secret, '…'),
      message,
    );
    // Read before the names are taken out: a billing country such as "CA" would make "…NCELLED" of it.
    throw Object.assign(new Error(discreet), { code, saysCancel: /cancel/i.test(`${code} ${message}`) });
  }
};

/** Whoever has pressed "Book" waits for it, and nothing is sent before it answers. */
const tokenise: typeof discreetly = (ask, ...given) => discreetly(() => inTime(ask), ...given);

interface CardWithCode extends Pick<CardToTokenise, 'cardNumber' | 'cvv'> {
  /** `braintreeClientToken` of the checkout's configuration. */
  apiToken: string;
}

/** A nonce of the card number with its security code. */
export const tokenizeCard = ({ cardNumber, cvv, apiToken }: CardWithCode) =>
  tokenise(() => BraintreeBridge.tokenizeCard(cardNumber, cvv, apiToken), cardNumber, cvv, apiToken);

const UNKNOWN_BANK = { debit: 'Unknown', commercial: 'Unknown' };

/** A nonce of the card, and what its bank is known for. A host may know little of the bank, or nothing. */
export const tokenizeCardDetails = async (card: CardToTokenise, apiToken: string) => {
  const ask = () => BraintreeBridge.tokenizeCardDetails(card, apiToken);
  const detail = await tokenise(ask, card.cardNumber, card.cvv, apiToken);
  return detail && { ...detail, binData: { ...UNKNOWN_BANK, ...pickBy(detail.binData ?? {}, isNotNil) } };
};

export type Verification = Parameters<typeof BraintreeBridge.performVerification>;

const secretsOf = ([{ nonce }, , email, phoneNumber, billingAddress]: Verification) => [
  nonce,
  email,
  phoneNumber,
  ...Object.values(billingAddress),
];

export const performVerification = (...verification: Verification) =>
  discreetly(() => BraintreeBridge.performVerification(...verification), ...secretsOf(verification));

/** Only after `performVerification` has answered for the same card: the host still knows what that was given. */
export const continuePerformVerification = (...verification: Verification) =>
  discreetly(() => BraintreeBridge.continuePerformVerification(), ...secretsOf(verification));
