/*
 * Draws a heading, buttons and the input fields for each guest of a list field, and lets guests be
 * added and removed within the limits of the configuration. The form owns the items: `add` and
 * `remove` ask it for a change, and the new list comes back through the properties. Only the toast
 * and the guidelines sheet are state of this component. When the form holds more guests than the
 * room takes, a warning above the list becomes the list's entry in the focus service.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LiveText } from '@/shared/kit/LiveText';
import { LmrIcon } from '@/shared/kit/LmrIcon';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { LmrText } from '@/shared/kit/LmrText';
import { DOUBLE_TAP, usePressGuard } from '@/shared/kit/pressGuard';
import { colors, ink, tokens } from '@/shared/kit/tokens';
import { widths } from '@/shared/kit/widths';
import { spokenName } from '@/shared/translations/spokenNames';
import { translate } from '@/shared/translations/translate';
import { SemiModal } from '@/shared/ui/SemiModal';
import { Toast } from '@/shared/ui/Toast';
import type { ListProperties } from '../fields/fieldProperties';
import { focusNameOf, useFocusEntry } from '../fields/useFocusEntry';
import { GuestGuidelinesModal } from './GuestGuidelinesModal';
import { guestNamesEvents } from './guestNamesEvents';
import { guestTitle } from './guestTitle';

/** There is a text of its own for each number below ten. */
const roomIsFull = (maxGuests: number) =>
  maxGuests < 10
    ? translate(`hdb_checkout_guest_add_guests_desc_${maxGuests}`)
    : translate('hdb_checkout_guest_add_guests_desc_x', maxGuests);

/** The guests by name: as many as the room takes, and never fewer than the partner wants. */
export const GuestNamesList = ({ items, add, path, config }: ListProperties) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const [showToast, setShowToast] = useState(false);
  const [showGuidelineModal, setShowGuidelineModal] = useState(false);
  // The next guest's button comes up under the finger, and a second tap would remove that one, too.
  const guardRemoval = usePressGuard(DOUBLE_TAP);
  // Stays the same function from one drawing to the next, so the toast isn't given a new `onClose`
  // whenever the list changes.
  const hideToast = useCallback(() => setShowToast(false), []);
  // The new guest's fields are looked up under this name, and the warning is registered under it,
  // so both have to use the same one.
  const name = focusNameOf({ path, config });

  // Without a maximum, the minimum takes its place, but at least one: a minimum of 2 gives 2, a
  // minimum of 0 gives 1. With neither, the list is for a single guest and has no button to add
  // another.
  const { minItems: minGuests = 1, maxItems: maxGuests = Math.max(1, minGuests), description = '' } = config;
  const total = items.length;
  // A room for one gets the fixed guideline in place of the partner's description. An empty
  // description draws no line at all.
  const note = maxGuests === 1 ? translate('hdb_checkout_guest_guideline_terms1_1') : description;

  // The tap is reported even when the room is full and only the toast follows. `total` is the
  // count before adding and so the index of the new guest: with two guests there, the focus goes
  // to the first text field under `.2`.
  const clickAddGuest = () => {
    guestNamesEvents.addTapped(maxGuests, total);
    if (total >= maxGuests) return setShowToast(true);
    add();
    // The new fields stand below those of the others, often out of sight. Android focuses before it lays out what the
    // same frame brings: without the second timer no keyboard opens, and the page jumps to its top.
    setTimeout(() => setTimeout(() => config.focusService?.focusFirstTextIn(`${name}.${total}`)));
  };
  // The event gets the count from before the removal and the guest's place counted from one:
  // taking away the second of three reports 3 and 2.
  const minusGuest = (index: number) => {
    items[index]!.remove();
    guestNamesEvents.removed(maxGuests, total, index + 1);
  };
  // Serves the information buttons, the backdrop and the sheet's own buttons. The flag still has
  // its old value below, so true means that the sheet is just being closed.
  const toggleGuidelinesModal = () => {
    setShowGuidelineModal(!showGuidelineModal);
    if (showGuidelineModal) guestNamesEvents.guidelinesClosed(maxGuests);
    else guestNamesEvents.guidelinesOpened(maxGuests);
  };

  return (
    <View>
      {total > maxGuests && <TooManyGuests config={config} name={name} reason={roomIsFull(maxGuests)} />}
      {items.map(({ key, input }, index) => {
        // Made from the place in the list, not kept with the guest: after a removal, those further
        // down get the title of their new place.
        const title = guestTitle(index, maxGuests);
        return (
          <View key={key}>
            <View style={styles.head}>
              <LmrText accessibilityRole="header" emphasize style={styles.title} textStyle="lg">
                {title}
              </LmrText>
              <LmrIconButton
                accessibilityLabel={translate('hdb_checkout_guest_guideline_page_title')}
                icon="information-circle"
                iconStyle={styles.quiet}
                onPress={toggleGuidelinesModal}
                small
              />
              <View style={styles.space} />
              {index === 0 && maxGuests > 1 && (
                <LmrIconButton
                  accessibilityLabel={spokenName('addGuest')}
                  icon="plus"
                  iconStyle={styles.deed}
                  onPress={clickAddGuest}
                  small
                  style={styles.button}
                />
              )}
              {index > 0 && total > minGuests && (
                <LmrIconButton
                  accessibilityLabel={`${spokenName('removeGuest')}: ${title}`}
                  icon="minus"
                  iconStyle={styles.deed}
                  onPress={() => guardRemoval(() => minusGuest(index))}
                  small
                  style={styles.button}
                />
              )}
            </View>
            {(index === 0 || maxGuests === 1) && note !== '' && (
              <LmrText style={styles.note} textStyle="sm">
                {note}
              </LmrText>
            )}
            {input}
          </View>
        );
      })}
      <SemiModal dynamicWidth fullCoverd onBackdropPress={toggleGuidelinesModal} visible={showGuidelineModal}>
        <GuestGuidelinesModal maxGuests={maxGuests} toggleModalState={toggleGuidelinesModal} />
      </SemiModal>
      {showToast && <Toast message={roomIsFull(maxGuests)} onClose={hideToast} />}
    </View>
  );
};

type TooManyGuestsProps = Pick<ListProperties, 'config'> & { name: string; reason: string };

/** Names kept from a larger room. A refused press leads here, and a screen reader can't stop at the list as a whole. */
const TooManyGuests = ({ config, name, reason }: TooManyGuestsProps) => {
  // Shares the style sheet of the list, which is defined below both components.
  const styles = useLmrDynamicStyleSheet(sheet);
  // The null lets the return key pass the warning by, as there is nothing to type. The entry
  // exists only while the warning is drawn, that is, while there are too many guests.
  const { viewRef } = useFocusEntry(name, config, null);
  return (
    <View ref={viewRef} accessible accessibilityLabel={reason} style={styles.tooMany}>
      <LmrIcon icon="exclamation-circle" small style={styles.warning} />
      <LiveText style={[styles.warning, styles.text]} textStyle="sm">
        {reason}
      </LiveText>
    </View>
  );
};

/**
 * Also the least height of the heading row, so that a row without a plus or minus button is as
 * high as one with it.
 */
const BUTTON_SIZE = 3 * tokens.spacingBase;

const sheet = LmrDynamicStyleSheet.create({
  head: { maxWidth: widths.form, minHeight: BUTTON_SIZE, flexDirection: 'row', alignItems: 'center' },
  title: { flexShrink: 1, lineHeight: tokens.lineHeightLg },
  space: { flex: 1 },
  quiet: { color: ink.colorZephGrayTint03 },
  deed: { color: colors.primaryColor },
  /** Its icon ends where the fields do. */
  button: { width: BUTTON_SIZE, height: BUTTON_SIZE, marginEnd: -tokens.spacingBase },
  note: {
    marginBottom: tokens.spacingBase,
    color: colors.textSecondaryColor,
    lineHeight: tokens.lineHeightSm,
  },
  tooMany: { flexDirection: 'row', alignItems: 'center', gap: tokens.spacingSm },
  warning: { color: ink.colorCrimson },
  text: { flex: 1, lineHeight: tokens.lineHeightSm },
});
