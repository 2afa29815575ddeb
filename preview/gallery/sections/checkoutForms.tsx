/*
 * Shows the checkout form renderer at work on several step specs, along with the payment method
 * field by itself. Each spec is turned into a form type, options and default values, and what the
 * user enters flows back both into local state and into a store belonging to that specimen alone.
 * Some fields depend on the values of others, so the form is built anew when one of those values
 * changes. Field kinds and card rules are registered once, as the module loads, before any form is
 * rendered.
 */
import { checkoutInfo } from '@preview/backend/checkoutForm';
import { detailedGuestDetails } from '@preview/backend/detailedForm';
import get from 'es-toolkit/compat/get';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { Provider } from 'react-redux';
import { useJourneyStore } from '@/app/useJourneyStore';
import {
  registerCheckoutKinds,
  setCardRules,
} from '@/features/HotelsDirectBooking/components/checkoutForms/fields/checkoutKinds';
import { checkoutTemplateProvider } from '@/features/HotelsDirectBooking/components/checkoutForms/fields/checkoutTemplateProvider';
import {
  type FormHandle,
  FormView,
} from '@/features/HotelsDirectBooking/components/checkoutForms/fields/FormView';
import { createFocusService } from '@/features/HotelsDirectBooking/components/checkoutForms/fields/focusService';
import {
  PaymentMethodField,
  type PaymentMethodOption,
} from '@/features/HotelsDirectBooking/components/checkoutForms/fields/PaymentMethodField';
import {
  checkoutFormTemplates,
  plainFormTemplates,
} from '@/features/HotelsDirectBooking/components/checkoutForms/fields/templates';
import { buildFormFromSpec } from '@/features/HotelsDirectBooking/components/checkoutForms/schema/buildFormFromSpec';
import type { FormValue } from '@/features/HotelsDirectBooking/components/checkoutForms/schema/formValue';
import { conditionFields } from '@/features/HotelsDirectBooking/components/checkoutForms/schema/resolveConditions';
import { requestCulture } from '@/platform/culture';
import { LmrDynamicStyleSheet, useLmrDynamicStyleSheet } from '@/shared/kit/appearance';
import { LmrButton } from '@/shared/kit/LmrButton';
import { LmrText } from '@/shared/kit/LmrText';
import { colors, tokens } from '@/shared/kit/tokens';
import { setCheckAllValidity } from '@/store/actions/checkout';
import { saveForm } from '@/store/actions/common';
import { useAppDispatch } from '@/store/hooks';
import type { StepSchema } from '@/store/model/checkout';
import { type GallerySection, Specimen } from '../Section';

// Runs at import, as does the next call, so both are done before the first specimen can render and
// build a form.
registerCheckoutKinds();
setCardRules({ acceptedCards: ['visa', 'master-card', 'american-express'], partnerName: 'staylark' });

/**
 * Relies on order alone: the first step must be the guests' and the second the payment. A step
 * added in front would silently put other specs under the two names.
 */
const [guests, payment] = checkoutInfo('staylark', requestCulture).steps.map(({ spec }) => spec);

/**
 * A hand-written step with one field at the top and four in a nested object. The position values
 * differ from the order of declaration: cardCVV is declared first but has position 3, while
 * cardToken has position 1.
 */
const wallet: StepSchema = {
  id: 'wallet',
  type: 'object',
  properties: {
    country: { type: 'string', label: 'Country', format: 'countrySelector' },
    payment: {
      type: 'object',
      properties: {
        cardCVV: { type: 'string', label: 'Security code', format: 'cvv', position: 3 },
        cardToken: { type: 'string', label: 'Card number', format: 'card_number', position: 1 },
        cardExpiryDate: {
          type: 'string',
          label: 'Expires',
          format: 'card_expiry_date',
          position: 2,
          'x-display-options': { ui_mask: '99/99', placeholder: 'MM/YY' },
        },
        cardHolderFullName: { type: 'string', label: 'Name on the card', position: 4 },
      },
    },
  },
};

const sheet = LmrDynamicStyleSheet.create({
  form: { padding: tokens.spacingBase, backgroundColor: colors.backgroundColor },
  result: { marginTop: tokens.spacingMd },
});

/**
 * Renders one spec as an editable form, with a button that validates it and a line of text that
 * reports the outcome. The templates follow isPlain; everything else is the same for both sets.
 */
const StepForm = ({ spec, isPlain = false }: { spec: StepSchema; isPlain?: boolean }) => {
  const styles = useLmrDynamicStyleSheet(sheet);
  const dispatch = useAppDispatch();
  // The function itself is passed, not its result, so React calls it on the first render only and
  // the same service lasts as long as the form.
  const [focusService] = useState(createFocusService);
  // Only the defaults are taken from this first build, so it needs no templates, focus service or
  // conditions.
  const [typed, setTyped] = useState<FormValue>(() => buildFormFromSpec(spec).defaultValues);
  const [result, setResult] = useState('');
  const form = useRef<FormHandle>(null);

  // A string compares by content, so typing in a field on which nothing depends leaves the memo
  // below intact. With one condition field, country, holding PT, this gives [["country","PT"]],
  // which the memo turns back into { country: 'PT' }. A value not yet present becomes null on the
  // way through JSON.
  const conditions = JSON.stringify(conditionFields(spec).map(name => [name, get(typed, name)]));
  const { type, options, defaultValues } = useMemo(
    () =>
      buildFormFromSpec(
        spec,
        checkoutTemplateProvider,
        { focusService },
        Object.fromEntries(JSON.parse(conditions)),
      ),
    [spec, focusService, conditions],
  );

  // Validates through the form's ref, then dispatches to this specimen's own store and writes the
  // result out. Error paths are joined with dots, so ['payment', 'cardCVV'] reads payment.cardCVV.
  const check = () => {
    // The ref is filled once FormView has mounted, and a press can only come after that, hence the
    // assertion.
    const { isValid, errors } = form.current!.validate();
    dispatch(setCheckAllValidity());
    setResult(isValid ? 'All is well' : `To mend: ${errors.map(({ path }) => path.join('.')).join(', ')}`);
  };

  return (
    <View style={styles.form}>
      <FormView
        ref={form}
        onChange={changed => {
          // Local state feeds the value and the conditions of the next render; the dispatch files
          // the same values in the store under the id of the spec, which therefore has to be set.
          setTyped(changed);
          dispatch(saveForm(spec.id!, changed));
        }}
        options={options}
        templates={isPlain ? plainFormTemplates : checkoutFormTemplates}
        type={type}
        // Fields that came with a condition bring theirs.
        value={{ ...defaultValues, ...typed }}
      />
      <LmrButton large onPress={check} title="Next" />
      <LmrText style={styles.result} textStyle="sm">
        {result}
      </LmrText>
    </View>
  );
};

/**
 * One option without a surcharge, one with a percentage and a maximum, one with a fixed amount.
 * With the total of 444 used below, 1.5 percent comes to 6.66, which is more than the maximum of
 * 4.
 */
const waysToPay: PaymentMethodOption[] = [
  { value: 'debit', data: { name: 'Debit card' } },
  { value: 'credit', data: { name: 'Credit card', percentage_surcharge: 1.5, max_surcharge: 4 } },
  { value: 'invoice', data: { name: 'Invoice', fixed_surcharge: 2.5 } },
];

const WaysToPay = () => {
  const [way, setWay] = useState('credit');
  return (
    <PaymentMethodField
      config={{}}
      error=""
      hasError={false}
      label="How would you like to pay?"
      onChange={setWay}
      options={waysToPay}
      path={[]}
      totalPrice={444}
      value={way}
    />
  );
};

/** Each form has a journey of its own: one that was checked doesn't turn the others red. */
const Journey = ({ children }: { children: ReactNode }) => {
  // Until the hook supplies a store nothing is rendered, so the forms inside can count on a
  // Provider from their first render.
  const { appStore } = useJourneyStore({ prevState: {}, initializeStore: true });
  return appStore && <Provider store={appStore}>{children}</Provider>;
};

/**
 * Takes the name for the caption and hands the rest, spec and isPlain, on to the form. The Journey
 * sits inside, which gives each specimen a separate store.
 */
const FormSpecimen = ({ name, ...form }: { name: string; spec: StepSchema; isPlain?: boolean }) => (
  <Specimen name={name} wide>
    <View style={{ width: '100%' }}>
      <Journey>
        <StepForm {...form} />
      </Journey>
    </View>
  </Specimen>
);

export const checkoutForms: GallerySection = {
  title: 'Checkout forms',
  Content: () => (
    <>
      <FormSpecimen name="Guest details" spec={guests!} />
      <FormSpecimen name="Payment" spec={payment!} />
      <FormSpecimen name="Guest details of a partner that asks for more" spec={detailedGuestDetails} />
      <FormSpecimen isPlain name="A card in a group, with the templates of any form" spec={wallet} />
      <Specimen name="Ways to pay" stacked>
        <WaysToPay />
      </Specimen>
    </>
  ),
};
