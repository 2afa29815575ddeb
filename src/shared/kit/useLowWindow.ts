import { useWindowDimensions } from 'react-native';

/** Whether there is little room from top to bottom, as on a phone held sideways: decoration then gives way to words. */
export const useLowWindow = () => useWindowDimensions().height < 480;
