/*
 * Builds the checkout form as plain schema data, two steps that the traveller fills in one after
 * the other: who is staying, then payment. `checkoutInfo` puts them together with the partner's
 * legal links and the messages for failed payments. The field helpers fill in the common parts of
 * a schema, and the traveller's market is handed down for the defaults of dialling code and
 * billing country. The partner's name decides which guest step is used and whether the e-mail
 * field is pointed out. Nothing is kept between calls.
 */
import type { CheckoutInfo, FieldSchema, StepSchema } from '@/store/model/checkout';
import { detailedGuestDetails } from './detailedForm';
import type { BackendRequest } from './router';

/**
 * Of a whole request only the market matters here, so a caller can pass either the request or an
 * object with just that.
 */
type Traveller = Pick<BackendRequest, 'market'>;

/**
 * Keyed by market, and Britain's market is UK, not GB. The codes have no plus sign: `phoneInWords`
 * puts it in front, so "44" becomes "+44 …". A market that isn't listed falls back to 44 in the
 * guest step.
 */
const dialCodes: Record<string, string> = { UK: '44', US: '1', DE: '49', FR: '33', JP: '81', AE: '971' };
/**
 * For markets whose name isn't the country's code. `payment` takes any other market as it stands:
 * UK gives GB, DE stays DE.
 */
const countryCodes: Record<string, string> = { UK: 'GB' };

/**
 * The options are spread last, so they win over the defaults: "Expires" brings its own message,
 * while "Town" gets "Please fill in: town". The label is put in lower case whole, which would also
 * hit an abbreviation in it.
 */
const text = (label: string, options: FieldSchema = {}): FieldSchema => ({
  type: 'string',
  label,
  requiredErrorMessage: `Please fill in: ${label.toLowerCase()}`,
  ...options,
});

/**
 * The pattern forbids digits and some symbols rather than listing letters, so accents, hyphens and
 * other scripts pass: "Ann-Zoë" does, "Ann3" doesn't. It also matches an empty text, so only the
 * `required` rule catches a missing name.
 */
const name = (label: string, position: number) =>
  text(label, {
    position,
    maxLength: 40,
    'x-display-options': {
      validation: [
        { rule: 'required', message: 'We need this name for the booking' },
        {
          rule: 'pattern',
          data: { pattern: '^[^0-9@#$%&*()=+<>?!]*$' },
          message: 'Names can’t contain digits or symbols',
        },
      ],
    },
  });

/**
 * The step's id and the keys below it are a contract: `BookingModel` reads
 * `your_details.multipleNames` and `your_details.contact`, and `clientMapping` names the path of
 * the e-mail. The dialling code is hidden and yet required, so it needs its default, such as 81
 * for JP. The booker's own names hang on `bookingForOther` through the `if` and `then` pair, which
 * stands among the properties.
 */
const guestDetails = ({ market }: Traveller): StepSchema => ({
  id: 'your_details',
  type: 'object',
  label: 'Who is staying?',
  description: 'Guests',
  properties: {
    multipleNames: {
      type: 'array',
      label: 'Who is staying?',
      description: 'Names as they appear in the passport.',
      minItems: 1,
      maxItems: 4,
      items: {
        type: 'object',
        properties: { firstName: name('First name', 1), lastName: name('Last name', 2) },
        required: ['firstName', 'lastName'],
      },
    },
    bookingForOther: { type: 'boolean', label: 'I’m booking for someone else', default: false },
    if: { properties: { bookingForOther: { enum: [true] } } },
    // biome-ignore lint/suspicious/noThenProperty: the schema's own key
    then: {
      properties: { bookerFirstName: name('Your first name', 3), bookerLastName: name('Your last name', 4) },
    },
    contact: {
      type: 'object',
      label: 'How can we reach you?',
      properties: {
        email: text('E-mail', {
          format: 'email',
          position: 5,
          validationErrorMessage: 'This address isn’t complete yet',
        }),
        phone: {
          type: 'object',
          position: 6,
          properties: {
            dialCode: {
              type: 'string',
              default: dialCodes[market] ?? '44',
              'x-display-options': { hidden: true },
            },
            phoneNumber: text('Mobile number', {
              format: 'phoneNumber',
              position: 6,
              validationErrorMessage: 'This number isn’t complete yet',
            }),
          },
          required: ['dialCode', 'phoneNumber'],
        },
      },
      required: ['email', 'phone'],
    },
  },
  required: ['multipleNames', 'contact'],
});

/**
 * `CVV_WRONG` in `checkoutInfo` points at `payment.cardCVV`, so the id and that key have to change
 * together with it. Positions inside `billAddress` start again at 1, as they count within that
 * object. The mask shows a slash in the expiry date, but the date rules name the format MMYY,
 * without one.
 */
const payment = ({ market }: Traveller): StepSchema => ({
  id: 'payment',
  type: 'object',
  label: 'Payment',
  description: 'Payment',
  properties: {
    cardHolderFullName: text('Name on the card', { position: 1 }),
    cardToken: text('Card number', {
      format: 'cardNumber',
      position: 2,
      validationErrorMessage: 'This card number isn’t complete yet',
    }),
    cardExpiryDate: text('Expires', {
      format: 'cardExpiryDate',
      position: 3,
      requiredErrorMessage: 'When does your card expire?',
      validationErrorMessage: 'Month and year, as on the card',
      'x-display-options': {
        placeholder: 'MM/YY',
        ui_mask: '99/99',
        validation: [
          { rule: 'date', data: { format: 'MMYY' }, message: 'Month and year, as on the card' },
          { rule: 'mindate', data: { mindate: 'month', format: 'MMYY' }, message: 'This card has expired' },
        ],
      },
    }),
    cardCVV: text('Security code', {
      format: 'cardCvv',
      position: 4,
      validationErrorMessage: 'Three digits on the back, four on the front of an American Express card',
    }),
    billCountry: text('Country', {
      format: 'countrySelector',
      position: 5,
      default: countryCodes[market] ?? market,
    }),
    billAddress: {
      type: 'object',
      position: 6,
      properties: {
        billAddressLine1: text('Street and number', { position: 1 }),
        billAddressLine2: { type: 'string', label: 'Flat, floor (if any)', position: 2 },
      },
      required: ['billAddressLine1'],
    },
    billAddressTownCity: text('Town', { position: 7 }),
    billPostCode: text('Postcode', { position: 8 }),
    conditional: [
      {
        if: { properties: { billCountry: { enum: ['US', 'CA'] } } },
        // biome-ignore lint/suspicious/noThenProperty: the schema's own key
        then: { properties: { billState: text('State', { format: 'stateSelector', position: 9 }) } },
      },
    ],
  },
  required: [
    'cardHolderFullName',
    'cardToken',
    'cardExpiryDate',
    'cardCVV',
    'billCountry',
    'billAddress',
    'billAddressTownCity',
    'billPostCode',
  ],
});

/** One partner wants to know more of its guests. */
const isCurious = (partnerName: string) => partnerName === 'NIDO';

/**
 * The keys of `paymentErrorReasons` are the reasons that bookings end with: a guest called
 * Declined gets `CVV_WRONG`, shown at the field, and a refusal by the bank gives
 * `REFER_TO_CARD_ISSUER`. For Citadine the spread of `false` adds nothing, so `clientMapping` is
 * absent rather than undefined.
 */
export const checkoutInfo = (partnerName: string, traveller: Traveller): CheckoutInfo => ({
  steps: [
    { spec: isCurious(partnerName) ? detailedGuestDetails : guestDetails(traveller) },
    { spec: payment(traveller) },
  ],
  legalAgreements: {
    partnerName,
    links: {
      link_partner_tos: 'https://partner.example.com/terms',
      link_partner_privacy_policy: 'https://partner.example.com/privacy',
      link_quorvel_tos: 'https://www.example.com/terms',
      link_quorvel_privacy_policy: 'https://www.example.com/privacy',
    },
  },
  braintreeClientToken: 'sample-client-token',
  paymentErrorReasons: {
    ERROR: {
      key: 'Your card wasn’t charged. Please try again or use another card.',
      display_option: 'BANNER',
    },
    CVV_WRONG: {
      key: 'The security code doesn’t match the card.',
      display_option: 'INLINE',
      field: 'payment.cardCVV',
    },
    REFER_TO_CARD_ISSUER: {
      key: 'Your bank declined the payment. Please call it or use another card.',
      display_option: 'LOCAL_ERROR_BOX',
    },
  },
  overrideVersion: '',
  // One partner doesn’t say where in its form the address stands.
  ...(partnerName !== 'Citadine' && { clientMapping: { userEmail: 'your_details.contact.email' } }),
  supportWebAddress: 'https://partner.example.com/help/',
});
