/*
 * Registers the bundle's screens after its imports have been evaluated, culture first.
 * CodeLabScreen is required when its provider is called.
 */
import '@/platform/culture';
import './hostCode/startUp';
import { registerScreen } from './registerScreen';
import { registerScreens } from './screens';

registerScreens();
require('@/features/HotelsDirectBooking/components/checkoutForms/schema/registerFormFormatsAtStartup');
registerScreen({
  name: 'CodeLabScreen',
  screenProvider: () => require('./hostCode/CodeLabScreen').default,
});
