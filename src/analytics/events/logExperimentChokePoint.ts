import { sendMiniEvent } from './sendMiniEvent';

type ExperimentChokePoint =
  | 'hotels_navigate_to_dayview'
  | 'hotel_auto_suggestion_experiment'
  | 'hotels_auto_suggestion_poi_display'
  | 'hotel_app_details_page_loaded'
  | 'dbook_price_selected';

/** The traveller has reached a point from which an experiment can make a difference. */
export const logExperimentChokePoint = (name: ExperimentChokePoint) =>
  sendMiniEvent(
    'experiment_choke_point',
    'ExperimentChokePoint',
    { experiments: [], name },
    { name: 'ExperimentChokePointEventLogFailed' },
  );
