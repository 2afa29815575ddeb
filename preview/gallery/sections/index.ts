/*
 * Gathers the sections of the gallery into one ordered list. Each section module exports an object
 * with a title and a Content component, and the list holds those objects without rendering them. A
 * new section needs both an import and a place in the array.
 */
import type { GallerySection } from '../Section';
import { bankCheck } from './bankCheck';
import { bars } from './bars';
import { behaviour } from './behaviour';
import { buttons } from './buttons';
import { calendar } from './calendar';
import { checkoutForms } from './checkoutForms';
import { checkoutPieces } from './checkoutPieces';
import { colours } from './colours';
import { deals } from './deals';
import { choices, fields } from './fields';
import { filters } from './filters';
import { hotelCards } from './hotelCards';
import { hotelDetails } from './hotelDetails';
import { icons } from './icons';
import { labels } from './labels';
import { lists } from './lists';
import { longTexts } from './longTexts';
import { mapSearch } from './mapSearch';
import { maps } from './maps';
import { markers } from './markers';
import { messages } from './messages';
import { overlays } from './overlays';
import { paying } from './paying';
import { photoGalleries } from './photoGalleries';
import { pictures } from './pictures';
import { rates } from './rates';
import { resultsInserts } from './resultsInserts';
import { resultsViews } from './resultsViews';
import { destinationSearch } from './searchControls';
import { searchPanels } from './searchPanels';
import { smallControls } from './smallControls';
import { swipeRows } from './swipeRows';
import { type } from './type';

/**
 * The order here is chosen by hand and differs from the alphabetical imports above. One module can
 * supply several entries, as './fields' does with fields and choices, so entries and modules don't
 * pair up one to one. The readonly type keeps importers from adding or reordering entries.
 */
export const sections: readonly GallerySection[] = [
  type,
  colours,
  buttons,
  labels,
  lists,
  swipeRows,
  fields,
  choices,
  checkoutForms,
  checkoutPieces,
  paying,
  bankCheck,
  calendar,
  messages,
  pictures,
  maps,
  markers,
  mapSearch,
  behaviour,
  bars,
  overlays,
  deals,
  hotelCards,
  photoGalleries,
  hotelDetails,
  rates,
  resultsInserts,
  resultsViews,
  filters,
  destinationSearch,
  searchPanels,
  smallControls,
  icons,
  longTexts,
];
