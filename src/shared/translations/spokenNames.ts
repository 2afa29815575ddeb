import { LocalisationBridge } from '@/platform/host/LocalisationBridge';

const names = {
  close: { key: 'hdb_cancellation_close_button', inEnglish: 'Close' },
  back: { key: 'hdb_aria_back', inEnglish: 'Back' },
  forward: { key: 'hdb_aria_forward', inEnglish: 'Forward' },
  save: { key: 'hdb_save', inEnglish: 'Save' },
  addGuest: { key: 'hdb_aria_add_guest', inEnglish: 'Add a guest' },
  removeGuest: { key: 'hdb_aria_remove_guest', inEnglish: 'Remove' },
  share: { key: 'hdb_aria_share', inEnglish: 'Share' },
} as const;

/**
 * What a screen reader says for a button that shows nothing but an icon. Not every host has these texts: there
 * an English name is still better than none.
 */
export const spokenName = (button: keyof typeof names): string => {
  const { key, inEnglish } = names[button];
  return LocalisationBridge.translations[key] ?? inEnglish;
};
