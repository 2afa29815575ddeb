import '@/platform/culture';
import './hostCode/startUp';
import { registerScreen } from './registerScreen';
import { registerScreens } from './screens';

registerScreens();
registerScreen({
  name: 'CodeLabScreen',
  screenProvider: () => require('./hostCode/CodeLabScreen').default,
});
