import iconGlyphMap from './iconGlyphMap.json';
import { type IconName, isIconName } from './LmrIcon';

/** All names, for lists of them. A file of its own: no page has to wait for it. */
export const icons = Object.fromEntries(
  Object.keys(iconGlyphMap)
    .filter(isIconName)
    .map(name => [name, name]),
) as { [Name in IconName]: Name };
