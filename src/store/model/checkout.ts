/** A partner's checkout configuration for one chosen rate. */
export interface CheckoutInfo {
  /** Guest details ("your_details"), then the payment ("payment"). */
  steps: { spec: StepSchema }[];
  legalAgreements?: LegalAgreements;
  /** Client token of the card tokeniser; handed on, never stored elsewhere. */
  braintreeClientToken?: string;
  /** Error reason of a failed booking → how the form shows it. "ERROR" is the generic one. */
  paymentErrorReasons?: Record<string, PaymentErrorReason>;
  overrideVersion?: string;
  /** Where in the form the guest's e-mail stands, as a dotted path. */
  clientMapping?: { userEmail?: string };
  /** The partner's help address. */
  supportWebAddress?: string;
}

export interface LegalAgreements {
  partnerName: string;
  links: Partial<
    Record<
      'link_partner_tos' | 'link_partner_privacy_policy' | 'link_quorvel_tos' | 'link_quorvel_privacy_policy',
      string
    >
  >;
}

export interface PaymentErrorReason {
  /** The message as shown. */
  key: string;
  /** Under its field, in a box that the form scrolls to, or (any other value) in a banner above the form. */
  display_option: 'INLINE' | 'LOCAL_ERROR_BOX' | (string & {});
  /** Dotted path such as "payment.cardCVV". */
  field?: string;
}

/** One step of the form: a JSON schema with display options, validation rules and conditional fields. */
export interface StepSchema {
  id?: string;
  label?: string;
  type?: 'object';
  description?: string;
  /**
   * The fields by name, in the order in which they are shown; among them the keys that add fields on conditions.
   * `& object` makes TypeScript accept the list under `conditional`.
   */
  properties?: Record<string, FieldSchema & object> & FieldCondition & { conditional?: FieldCondition[] };
  required?: string[];
}

export interface FieldCondition {
  /** Every named field must hold one of the values of its `enum`. Without any named, nothing is added. */
  if?: { properties: Record<string, { enum: (string | number | boolean)[] }> };
  then?: { properties: Record<string, FieldSchema> };
  else?: { properties: Record<string, FieldSchema> };
}

export interface FieldSchema {
  type?: SchemaType | SchemaType[];
  /** Picks the field's kind and keyboard. */
  format?: string;
  /** The allowed values: a list, or a record from value to caption. */
  enum?: (string | number | boolean)[] | Record<string, string>;
  /** A bare regular expression, or one between slashes with its flags. */
  pattern?: string;
  minLength?: number;
  maxLength?: number;
  minimum?: number;
  maximum?: number;
  exclusiveMinimum?: boolean;
  exclusiveMaximum?: boolean;
  integer?: boolean;
  minItems?: number;
  maxItems?: number;
  /** One schema for all items, or one for each place. */
  items?: FieldSchema | FieldSchema[];
  properties?: Record<string, FieldSchema>;
  required?: string[];
  label?: string;
  description?: string;
  position?: number;
  default?: unknown;
  validationErrorMessage?: string;
  requiredErrorMessage?: string;
  'x-display-options'?: DisplayOptions;
}

export type SchemaType = 'string' | 'number' | 'integer' | 'boolean' | 'object' | 'array' | 'null';

/** Keys not named here go to the field's component as they are. */
export interface DisplayOptions {
  placeholder?: string;
  ui_mask?: string;
  /** The value is typed twice. */
  confirmable?: boolean;
  confirmableLabel?: string;
  hidden?: boolean;
  /** For a hidden field: the path in the whole form whose value it takes when the booking is sent. */
  takeValueFrom?: string;
  showOnlyIf?: unknown;
  help?: string;
  validation?: ValidationRule[];
  capitalization?: string;
  [key: string]: unknown;
}

export interface ValidationRule {
  /** Name of a validator. */
  rule: string;
  data?: Record<string, unknown>;
  /** Shown as it is when the rule fails. */
  message: string;
}
