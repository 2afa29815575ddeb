import { harmless } from '@/analytics/harmless';
import { reporterOf } from '@/analytics/screenEvents';
import { hotelBookingDetailEmailKey } from '@/platform/screenKeys';

const { log } = reporterOf(hotelBookingDetailEmailKey);

interface SentEmail {
  emailType: string;
  isAddressUnchanged: boolean;
  /** Nothing where the page doesn't ask for it. */
  companyName?: string;
}

export const bookingEmailEvents = harmless({
  sent: ({ emailType, isAddressUnchanged, companyName }: SentEmail) =>
    log('Press_Send_Email', {
      emailType,
      // The reports have always read it this way round.
      isUseNewEmail: isAddressUnchanged,
      isUseCompanyName: companyName ?? false,
    }),
});
