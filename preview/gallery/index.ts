import { AppRegistry } from 'react-native';
import { Gallery } from './Gallery';

/** A screen of the preview alone: the app's bundle doesn't know it. */
AppRegistry.registerComponent('DesignGallery', () => Gallery);
