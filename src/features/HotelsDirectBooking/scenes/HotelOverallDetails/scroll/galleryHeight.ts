/**
 * Shared with the placeholder, so that loading doesn't change the photo's height.
 */
export const GALLERY_HEIGHT = 344;
