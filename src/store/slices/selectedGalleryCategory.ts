/*
 * Remembers one gallery category as a plain string, starting at `GALLERY_FILTER_ALL`; a selection
 * overwrites it without a check against known categories.
 */
import { GALLERY_FILTER_SELECT } from '../actionTypes';
import { GALLERY_FILTER_ALL } from '../constants';

type SelectedGalleryCategoryState = string;

type Action = { type: typeof GALLERY_FILTER_SELECT; selectedCategory: string };

export const selectedGalleryCategory = (
  state: SelectedGalleryCategoryState = GALLERY_FILTER_ALL,
  action: Action,
): SelectedGalleryCategoryState => (action.type === GALLERY_FILTER_SELECT ? action.selectedCategory : state);
