export { MediaGallery } from './MediaGallery';
export { OverallGallery } from './OverallGallery';
export { SimpleGallery } from './SimpleGallery';
