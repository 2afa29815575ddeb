/*
 * Builds the action that carries the chosen gallery category; it reads nothing.
 */
import { GALLERY_FILTER_SELECT } from '../actionTypes';

export const getGalleryCategorySelected = (selectedCategory: string) => ({
  type: GALLERY_FILTER_SELECT,
  selectedCategory,
});
