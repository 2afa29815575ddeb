/*
 * Puts a checkout form on the screen for a test and lets the test act on it. openForm builds the
 * form from its fields, draws it inside a test store and returns one object that the drawn form
 * keeps up to date, so value, handle and reports can be read after any event. The helpers type and
 * leave find fields by label on the current screen, so a form has to be open first.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Provider } from 'react-redux';
import { setCheckAllValidity } from '@/store/actions/checkout';
import type { FieldSchema, StepSchema } from '@/store/model/checkout';
import { createTestStore } from '@/store/testing';
import type { Services } from '@/store/types';
import type { FieldTemplates } from './fields/adapterOf';
import { type FormHandle, FormView } from './fields/FormView';
import { createFocusService } from './fields/focusService';
import { checkoutFormTemplates } from './fields/templates';
import { type BuiltForm, buildFormFromSpec } from './schema/buildFormFromSpec';
import type { FormValue } from './schema/formValue';
import './schema/registerFormFormatsAtStartup';

/**
 * What is given in more comes last and can replace even the type and the label.
 */
export const text = (label: string, more: FieldSchema = {}): FieldSchema => ({
  type: 'string',
  label,
  ...more,
});

interface Opened extends Pick<BuiltForm, 'type' | 'options'> {
  templates: FieldTemplates;
  value: FormValue;
  handle: FormHandle | null;
  /** Paths of the fields that reported, in order. */
  reports: string[];
}

const Form = ({ opened }: { opened: Opened }) => {
  const [value, setValue] = useState(opened.value);
  // Written at each drawing, so the test reads the value that the form last showed.
  opened.value = value;
  return (
    <FormView
      {...opened}
      ref={form => {
        // React calls this with null when the form goes away, so the handle is there only while
        // the form is mounted.
        opened.handle = form;
      }}
      onChange={(changed, path) => {
        opened.reports.push(path.join('.'));
        setValue(changed);
      }}
    />
  );
};

interface FormSettings {
  required?: string[];
  value?: FormValue;
  templates?: Partial<FieldTemplates>;
  hotelsClient?: Partial<Services['hotelsClient']>;
}

/** A step of these fields on the screen, as the checkout draws it. */
export const openForm = (
  properties: object,
  { required = [], value, templates, hotelsClient }: FormSettings = {},
) => {
  const store = createTestStore({}, { hotelsClient: hotelsClient as Services['hotelsClient'] });
  const focusService = createFocusService();
  const spec = { id: 'payment', type: 'object', properties, required } as StepSchema;
  const { defaultValues, ...form } = buildFormFromSpec(spec, undefined, { focusService });
  // This one object goes to Form, which writes into it, and back to the test. Given values are
  // laid over the defaults, and given templates over those of the checkout.
  const opened: Opened = {
    ...form,
    templates: { ...checkoutFormTemplates, ...templates },
    value: { ...defaultValues, ...value },
    handle: null,
    reports: [],
  };
  render(
    <Provider store={store}>
      <Form opened={opened} />
    </Provider>,
  );
  /** What "Next" does, and what it finds. */
  const check = () => {
    let errors: string[] = [];
    // Validation and dispatch share one act, so the redrawing they cause is done when check
    // returns. The errors leave through the outer variable; a path ["payer", "name"] with the
    // message "Missing" becomes "payer.name: Missing".
    act(() => {
      errors = opened.handle!.validate().errors.map(({ path, message }) => `${path.join('.')}: ${message}`);
      store.dispatch(setCheckAllValidity());
    });
    return errors;
  };
  // Extends the same object instead of copying it: a copy would keep the value and handle of the
  // first drawing.
  return Object.assign(opened, { check, store, focusService });
};

export const type = (label: string, typed: string) =>
  fireEvent.changeText(screen.getByLabelText(label), typed);
/**
 * Sends the final text with endEditing and then blurs, without a changeText before. The field is
 * looked up again for the second event, since the first may have redrawn it.
 */
export const leave = (label: string, typed: string) => {
  fireEvent(screen.getByLabelText(label), 'endEditing', { nativeEvent: { text: typed } });
  fireEvent(screen.getByLabelText(label), 'blur');
};
