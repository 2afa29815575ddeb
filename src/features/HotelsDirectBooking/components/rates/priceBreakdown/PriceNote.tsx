/*
 * Shows a picture, a title and a text in an IllustrationModel with a translated close button. The
 * caller owns the visibility: isVisible comes in and onClose goes back out, so nothing here hides
 * the note by itself.
 */
import { useLmrColorScheme } from '@/shared/kit/appearance';
import { translate } from '@/shared/translations/translate';
import { IllustrationModel } from '@/shared/ui/IllustrationModel';

/**
 * An entry needs both schemes, as the picture is looked up by topic and then by the current
 * scheme.
 */
const pictures = {
  exchange: {
    light: require('@/features/HotelsDirectBooking/assets/img/convert_currency.png'),
    dark: require('@/features/HotelsDirectBooking/assets/img/convert_currencyDark.png'),
  },
  flyStaySave: {
    light: require('@/features/HotelsDirectBooking/assets/img/fss_description.png'),
    dark: require('@/features/HotelsDirectBooking/assets/img/fss_descriptionDark.png'),
  },
};

export interface PriceNoteContent {
  /**
   * Tied to the keys above: a new topic needs its pictures there first.
   */
  about: keyof typeof pictures;
  title?: string;
  text: string;
}

type PriceNoteProps = PriceNoteContent & { isVisible: boolean; onClose: () => void };

/** Explains one line of a price breakdown. */
export const PriceNote = ({ about, title = '', text, isVisible, onClose }: PriceNoteProps) => (
  <IllustrationModel
    isVisible={isVisible}
    illustration={pictures[about][useLmrColorScheme()]}
    modelTitle={title}
    modelDescription={text}
    modelCTA={translate('hdb_cancellation_close_button')}
    onClose={onClose}
  />
);
