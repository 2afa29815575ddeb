/*
 * Draws a text button that opens or closes a section of the hotel's page. A press logs the
 * section's name, then calls the owner, who holds the open state and hands it back as `isActive`;
 * that picks the label and the spoken state.
 */
import { reporterOf } from '@/analytics/screenEvents';
import { hotelDetailsPageKey } from '@/platform/screenKeys';
import { LmrTextButton, type LmrTextButtonProps } from '@/shared/kit/LmrTextButton';
import { translate } from '@/shared/translations/translate';

export type SeeMoreOrLessButtonProps = Omit<LmrTextButtonProps, 'title' | 'onPress'> & {
  source?: 'roomRatePriceInclude' | 'roomAmenities' | 'childrenAndExtraBed' | 'hotelDescription';
  /** Whether the section is expanded. */
  isActive?: boolean;
  onPress?: () => void;
  /**
   * An empty text counts as none: the translated label takes its place.
   */
  seeMoreText?: string;
  seeLessText?: string;
};

export const SeeMoreOrLessButton = ({
  source,
  isActive = false,
  onPress,
  seeMoreText,
  seeLessText,
  ...rest
}: SeeMoreOrLessButtonProps) => (
  <LmrTextButton
    title={isActive ? seeLessText || translate('hdb_see_less') : seeMoreText || translate('hdb_see_more')}
    accessibilityState={{ expanded: isActive }}
    onPress={() => {
      reporterOf(hotelDetailsPageKey).log('SeeMoreOrLessButton_Tapped', { source });
      onPress?.();
    }}
    {...rest}
  />
);
