/*
 * Serves the checkout's form for a known partner and accepts the traveller's contact details,
 * without storing them here.
 */
import type { CheckoutEmailReply } from '@/services/endpoints/checkout';
import { checkoutInfo } from '../checkoutForm';
import { partnerById } from '../data/partners';
import { get, post } from '../router';

export const routes = [
  get('/partners/:partnerId/checkoutconfig', request => {
    const partner = partnerById(request.params.partnerId!);
    return partner
      ? { body: checkoutInfo(partner.name, request) }
      : { status: 404, body: { error: 'There is no such partner' } };
  }),

  /** No mail reaches anybody at "nowhere". */
  post('/checkoutemail', ({ body }) => {
    const { recipientEmail = '' } = body as { recipientEmail?: string };
    const reply: CheckoutEmailReply = { isEmailVaild: !recipientEmail.includes('@nowhere') };
    return { body: reply };
  }),

  post('/contactPhoneNumber', () => ({ body: { status: 200 } })),
];
