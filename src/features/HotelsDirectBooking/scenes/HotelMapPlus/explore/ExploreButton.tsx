/*
 * Draws a secondary button that passes its press on to the caller, titled with the city, or with
 * an empty title while none is known.
 */
import { LmrButton } from '@/shared/kit/LmrButton';
import { translate } from '@/shared/translations/translate';

type ExploreButtonProps = { city?: string; onPress: () => void };

export const exploreTitle = (city: string | undefined) =>
  city ? translate('MapPoi_button_explore', city) : '';

export const ExploreButton = ({ city, onPress }: ExploreButtonProps) => (
  <LmrButton icon="location" onPress={onPress} title={exploreTitle(city)} type="secondary" />
);
