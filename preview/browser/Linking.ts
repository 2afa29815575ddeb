import { Linking as WebLinking } from 'react-native-web';
import { Alert } from './Alert';
import { keepInLog } from './keepInLog';

/** A browser does nothing visible with addresses such as "geo:": a dialog stands for the application they open. */
export const Linking = Object.assign(WebLinking, {
  openURL: async (url: string) => {
    keepInLog('Linking', 'openURL', [url]);
    Alert.alert('Another application opens here', url);
  },
});
