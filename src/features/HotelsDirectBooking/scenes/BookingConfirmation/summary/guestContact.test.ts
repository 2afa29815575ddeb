import { guestContact } from './guestContact';

test.each([
  ['that the form brought along', { dialCode: '44', phoneNumber: '+447400123456' }],
  ['that was typed', { phoneNumber: { dialCode: '44', phoneNumber: '7400123456' } }],
])('a phone number %s is shown', (_, phone) => {
  expect(guestContact({ your_details: { contact: { phone } } }).phone).toBe('44-7400123456');
});
