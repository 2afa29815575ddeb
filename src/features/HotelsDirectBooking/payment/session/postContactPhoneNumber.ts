import { describeFailure } from '@/platform/describeFailure';
import type { ContactPhoneNumberRequest } from '@/services/endpoints/checkout';
import type { AppThunk } from '@/store/types';
import { sessionEvents } from './sessionEvents';

/** Keeps the phone number with the traveller's account. Nobody waits for it, and a failure is only logged. */
export const postContactPhoneNumber =
  (request: ContactPhoneNumberRequest): AppThunk<Promise<void>> =>
  async (_dispatch, getState, { hotelsClient }) => {
    const state = getState();
    try {
      await hotelsClient.postContactPhoneNumber(request, state.gatewayServedBy);
    } catch (failure) {
      const message = describeFailure(failure).message ?? 'calling postContactPhoneNumber method error';
      sessionEvents.phoneNumberNotSaved(state, failure, message);
    }
  };
