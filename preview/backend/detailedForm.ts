/*
 * Describes a guest details step as nested data, with fields grouped into objects and a list of
 * one to three guests. Each level names its own required fields: the step asks for the contact as
 * a whole, and the contact in turn asks for the e-mail and the phone. The company field stands
 * apart under a condition, which adds it when the invoice box is ticked. Where a position is given
 * it can differ from the written order, as with the e-mail, which has 1 but comes after the phone,
 * which has 2.
 */
import type { FieldSchema, StepSchema } from '@/store/model/checkout';

/**
 * Builds a string field from its label. The options are spread last, so they add to the two
 * defaults and would also win over them: a type given there replaces "string". With no options, as
 * in text('Company'), the result is just the type and the label.
 */
const text = (label: string, options: FieldSchema = {}): FieldSchema => ({
  type: 'string',
  label,
  ...options,
});

/** The guest details of a partner that wants to know more: one field of each kind that the others don't ask for. */
export const detailedGuestDetails: StepSchema = {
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
      maxItems: 3,
      items: {
        type: 'object',
        properties: {
          title: text('Title', { enum: { MS: 'Ms', MR: 'Mr', MX: 'Mx' } }),
          firstName: text('First name', {
            maxLength: 40,
            requiredErrorMessage: 'Please tell us the first name',
          }),
          lastName: text('Last name', {
            maxLength: 40,
            requiredErrorMessage: 'Please tell us the last name',
          }),
          birthDate: text('Date of birth', {
            format: 'dateOfBirth',
            validationErrorMessage: 'Please enter a date in the past',
          }),
        },
        required: ['firstName', 'lastName'],
      },
    },
    nationality: text('Nationality', {
      format: 'nationality',
      validationErrorMessage: 'Please choose a nationality',
    }),
    contact: {
      type: 'object',
      label: 'How can we reach you?',
      properties: {
        phone: {
          type: 'object',
          position: 2,
          properties: {
            phoneNumber: text('Phone', {
              format: 'telephone',
              validationErrorMessage: 'There is no such number in this country',
            }),
          },
        },
        email: text('E-mail', {
          format: 'email',
          position: 1,
          validationErrorMessage: 'Please check this address',
          requiredErrorMessage: 'We send your confirmation there',
        }),
      },
      required: ['email', 'phone'],
    },
    membership: text('Membership number', {
      validationErrorMessage: 'Nine digits, as on your card',
      pattern: '/^\\d{3} \\d{3} \\d{3}$/g',
      description: 'If you collect nights with us',
      'x-display-options': {
        ui_mask: '999 999 999',
        confirmable: true,
        confirmableLabel: 'Membership number, once more',
        format: 'number',
      },
    }),
    arrival: text('Day of arrival', { format: 'datetime' }),
    pets: {
      type: 'integer',
      label: 'Pets',
      position: 8,
      minimum: 0,
      maximum: 2,
      validationErrorMessage: 'Two at most',
      'x-display-options': { format: 'number' },
    },
    needsInvoice: { type: 'boolean', label: 'I need an invoice' },
    conditional: [
      {
        if: { properties: { needsInvoice: { enum: [true] } } },
        // biome-ignore lint/suspicious/noThenProperty: the schema's own key
        then: {
          properties: {
            company: text('Company', { position: 9, requiredErrorMessage: 'Who is the invoice for?' }),
          },
        },
      },
    ],
  },
  required: ['multipleNames', 'nationality', 'contact'],
};
