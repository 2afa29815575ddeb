/*
 * Shows the controls a traveller presses, in their types, sizes and disabled forms. Plain buttons
 * share a handler that does nothing, while switches and checkboxes hold real state, since they
 * show the value they are given and would not move without it.
 */
import { useState } from 'react';
import { BUTTON_TYPES, type ButtonType, LmrButton } from '@/shared/kit/LmrButton';
import { LmrCheckbox } from '@/shared/kit/LmrCheckbox';
import { LmrIconButton } from '@/shared/kit/LmrIconButton';
import { LmrSelectField } from '@/shared/kit/LmrSelectField';
import { LmrSwitch } from '@/shared/kit/LmrSwitch';
import { LmrTextButton } from '@/shared/kit/LmrTextButton';
import { LmrThemeProvider } from '@/shared/kit/theme';
import { type GallerySection, Specimen } from '../Section';

const onPress = () => {};
/**
 * Taken from the table itself, so a type added there appears here without a change. The cast is
 * needed because `Object.keys` promises no more than strings.
 */
const types = Object.keys(BUTTON_TYPES) as ButtonType[];

const Switches = () => {
  // One value drives two switches in opposition, so both states are in view at once. It starts as
  // true: the first is on, the second off. Turning the second on passes true, which stores false,
  // and the first goes off.
  const [isOn, setOn] = useState(true);
  return (
    <>
      <LmrSwitch accessibilityLabel="Save this number" onValueChange={setOn} value={isOn} />
      <LmrSwitch
        accessibilityLabel="I’m booking for someone else"
        onValueChange={on => setOn(!on)}
        value={!isOn}
      />
      <LmrSwitch accessibilityLabel="Not now" disabled onValueChange={setOn} value />
    </>
  );
};

const Checkboxes = () => {
  // The same opposition as in `Switches`: ticking the second box stores false and clears the
  // first. The two disabled boxes have fixed values and no handler, one for each state.
  const [isChecked, setChecked] = useState(true);
  return (
    <>
      <LmrCheckbox accessibilityLabel="Visa •••• 4242" checked={isChecked} onChange={setChecked} />
      <LmrCheckbox
        accessibilityLabel="Mastercard •••• 4444"
        checked={!isChecked}
        onChange={checked => setChecked(!checked)}
      />
      <LmrCheckbox accessibilityLabel="Expired card" checked={false} disabled />
      <LmrCheckbox accessibilityLabel="Not to be changed" checked disabled />
    </>
  );
};

export const buttons: GallerySection = {
  title: 'Buttons',
  // The first specimen draws one button for each type, then adds the disabled look for the default
  // type and for the secondary one. Large buttons are stacked, as they are meant to be seen across
  // the full width. The theme provider wraps a single button, so its colours don't reach the other
  // secondary ones.
  Content: () => (
    <>
      <Specimen name="LmrButton">
        {types.map(type => (
          <LmrButton key={type} onPress={onPress} title={type} type={type} />
        ))}
        <LmrButton disabled title="disabled" />
        <LmrButton disabled title="disabled" type="secondary" />
      </Specimen>
      <Specimen name="LmrButton with an icon">
        <LmrButton icon="location" onPress={onPress} title="Near me" type="secondary" />
        <LmrButton icon="chevron-right" iconAlignment="trailing" onPress={onPress} title="Next" />
        <LmrButton icon="close" iconOnly onPress={onPress} title="Close" type="outline" />
      </Specimen>
      <Specimen name="LmrButton, large" stacked>
        <LmrButton large onPress={onPress} title="View details" />
        <LmrButton large onPress={onPress} title="Manage booking" type="secondary" />
        <LmrButton large onPress={onPress} title="Cancel booking" type="destructive" />
        <LmrButton icon="filter" large onPress={onPress} title="Sort and filter" type="outline" />
        <LmrButton disabled large title="Next" />
      </Specimen>
      <Specimen name="LmrButton in a theme of its own">
        <LmrThemeProvider
          theme={{
            buttonSecondaryTextColor: '#FFFFFF',
            buttonSecondaryBackgroundColor: '#175E90',
            buttonSecondaryBorderColor: '#175E90',
          }}
        >
          <LmrButton borderRadius={999} onPress={onPress} title="Breakfast" type="secondary" />
        </LmrThemeProvider>
      </Specimen>
      <Specimen name="LmrTextButton">
        <LmrTextButton onPress={onPress} title="See all" />
        <LmrTextButton icon="edit" iconAlignment="trailing" onPress={onPress} title="12 – 15 Jun, 2 adults" />
        <LmrTextButton disabled onPress={onPress} title="Apply" />
      </Specimen>
      <Specimen name="LmrIconButton">
        <LmrIconButton accessibilityLabel="Back" icon="native-android--back" onPress={onPress} />
        <LmrIconButton accessibilityLabel="Save" icon="heart--outline" onPress={onPress} />
        <LmrIconButton accessibilityLabel="Share" icon="share" onPress={onPress} />
      </Specimen>
      <Specimen name="LmrSwitch">
        <Switches />
      </Specimen>
      <Specimen name="LmrCheckbox">
        <Checkboxes />
      </Specimen>
      <Specimen name="LmrSelectField" stacked>
        <LmrSelectField label="Guest rating" onPress={onPress} />
      </Specimen>
    </>
  ),
};
