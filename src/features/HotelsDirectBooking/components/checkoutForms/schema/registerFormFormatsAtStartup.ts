/*
 * Importing this fills the format registry, which typeOfFormat needs before any lookup.
 */
import { registerCheckoutFormFormats } from './formats';

registerCheckoutFormFormats();
