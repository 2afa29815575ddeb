import { AppRoot } from '@/app/AppRoot';
import { mapPropsHoc } from '@/app/mapPropsHoc';
import { deeplinkPropsTransformer } from './deeplinkPropsTransformer';
import { HotelDetailsContainer } from './HotelDetailsContainer';

/** Everything about one hotel. Each opening has a store of its own, which the pages opened from here join. */
const HotelDetailsPage = (properties: ReturnType<typeof deeplinkPropsTransformer>) => (
  <AppRoot {...properties} initializeStore>
    <HotelDetailsContainer prevState={properties.prevState} />
  </AppRoot>
);

export default mapPropsHoc(deeplinkPropsTransformer)(HotelDetailsPage);
