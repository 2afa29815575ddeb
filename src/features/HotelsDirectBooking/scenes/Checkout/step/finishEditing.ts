import { delay } from 'es-toolkit/promise/delay';
import { Keyboard } from 'react-native';
import type { RootState } from '@/store/rootReducer';
import type { AppStore } from '@/store/types';
import { untilStore } from './untilStore';

/** What the native side needs to tell that an editing has ended. */
const REPORT_TIME = 100;
/** After this time the page shows what it is waiting for. */
const PATIENCE = 1000;
/** Longer than the request itself can take. */
const LONGEST_CHECK = 12_000;

const isEmailChecked = ({ checkoutData }: RootState) => checkoutData.isShowEmailLoading !== true;

/**
 * Whoever has just left the e-mail field for the button shouldn't have to press it twice. False when the address is refused
 * while somebody mends it: nobody has checked what stands there by now.
 */
const endOfEmailCheck = async (store: AppStore, onSlow: () => void) => {
  const before = store.getState();
  if (isEmailChecked(before)) return true;
  const slow = setTimeout(onSlow, PATIENCE);
  await untilStore(store, isEmailChecked, LONGEST_CHECK);
  clearTimeout(slow);
  const { checkoutData, form } = store.getState();
  return checkoutData.isEmailValid !== false || form === before.form;
};

/**
 * Some fields report only when their editing ends, which a press on a button doesn't bring about on a phone. Without
 * this, what was corrected just before would be lost.
 */
export const finishEditing = async (store: AppStore, onSlowEmailCheck: () => void): Promise<boolean> => {
  Keyboard.dismiss();
  await delay(REPORT_TIME);
  return endOfEmailCheck(store, onSlowEmailCheck);
};
