/*
 * Builds the form of one checkout step from its schema and rate, and keeps the store in line with
 * it. The hook first selects the few store values that the fields depend on, then builds inside
 * `useMemo`, so the form object changes only when one of those inputs does. A layout effect keyed
 * on that object writes options and default values to the store. If building throws, an empty form
 * takes its place and a second effect reports the failure.
 */
import { isEqual } from 'es-toolkit/predicate/isEqual';
import { useCallback, useEffect, useLayoutEffect, useMemo, useState } from 'react';
import { describeFailure } from '@/platform/describeFailure';
import { setCheckoutError } from '@/store/actions/checkout';
import { saveForm, saveFormConfigOptions, saveFormOptions } from '@/store/actions/common';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import type { StepSchema } from '@/store/model/checkout';
import type { Rate } from '@/store/model/prices';
import { getAcceptedCardsWithNetworks } from '@/store/selectors/rates';
import type { AppThunk } from '@/store/types';
import { registerCheckoutKinds } from '../../../components/checkoutForms/fields/checkoutKinds';
import { createFocusService } from '../../../components/checkoutForms/fields/focusService';
import type { BuiltForm } from '../../../components/checkoutForms/schema/buildFormFromSpec';
import { getFormOptions } from '../../../payment/paymentSelectors';
import { checkoutEvents } from '../checkoutEvents';
import { lookAtCard } from './billingCountry';
import { buildStepForm, maxGuestsOf } from './buildStepForm';
import { hasCanadianLabels, paymentLabels } from './canadianLabels';
import { conditionValuesOf } from './conditionValues';
import { replaceOptions, transformOptions, withoutViews } from './savedOptions';
import { withDefaults } from './withDefaults';

// Runs as the module loads, so before the hook can build a form.
registerCheckoutKinds();

/**
 * One shared object, so that a build failing again and again yields the same form and doesn't set
 * off the storing effect each time.
 */
const nothing: BuiltForm = { type: { is: 'record', fields: {} }, options: {}, defaultValues: {} };

/** The booking and the stored cards read from the store what the fields are like, and what stands in them. */
const storeForm =
  (stepId: string, { options, defaultValues }: BuiltForm): AppThunk =>
  (dispatch, getState) => {
    const savedOptions = getFormOptions(getState());
    dispatch(saveFormOptions(replaceOptions(stepId, savedOptions, transformOptions(stepId, options))));
    dispatch(saveFormConfigOptions(withoutViews(options).fields ?? {}));
    // The state is read afresh here, after the two dispatches above. Typed values win over
    // defaults: `{ a: 'x' }` with the defaults `{ a: '', b: '' }` becomes `{ a: 'x', b: '' }`. A
    // step without an entry starts from `{}`.
    dispatch(saveForm(stepId, withDefaults(getState().form[stepId] ?? {}, defaultValues)));
  };

/** Reports a form that can't be built, and goes on as if none had come. */
const giveUp =
  (failure: string): AppThunk =>
  (dispatch, getState) => {
    checkoutEvents.formNotBuilt(getState(), failure);
    dispatch(setCheckoutError(failure));
  };

/** The form of one step. It is built anew only when something changes the fields: typing into them doesn't. */
export const useBuiltForm = (spec: StepSchema, rate: Rate) => {
  const dispatch = useAppDispatch();
  const stepId = spec.id ?? '';
  const [focusService] = useState(createFocusService);
  const acceptedCards = useAppSelector(getAcceptedCardsWithNetworks);
  // `isEqual` compares by content, so a new object with the same values keeps the old reference
  // and spares a rebuild.
  const conditionValues = useAppSelector(({ form }) => conditionValuesOf(spec, form[stepId] ?? {}), isEqual);
  const defaultCountry = spec.properties?.billCountry?.default;
  // Only null or undefined falls back to the schema's default; a country emptied to '' stays
  // empty.
  const billCountry = useAppSelector(({ form }) => form[stepId]?.billCountry) ?? defaultCountry;
  const maxGuests = maxGuestsOf(rate);

  const asksForCountry = useAppSelector(({ config }) => hasCanadianLabels(config)) && stepId === 'payment';
  const [isCardKnown, setIsCardKnown] = useState(false);
  const checkCardCountry = useCallback(async () => {
    // Goes from false to true and is not reset here. The change is a dependency of the memo below,
    // so it rebuilds the form with other labels.
    if (asksForCountry && (await dispatch(lookAtCard(defaultCountry)))) setIsCardKnown(true);
  }, [asksForCountry, defaultCountry, dispatch]);

  const { form, failure } = useMemo(() => {
    const labels = asksForCountry ? paymentLabels(billCountry, isCardKnown) : {};
    try {
      const settings = { maxGuests, focusService, conditionValues, acceptedCards, billCountry, labels };
      return { form: buildStepForm(spec, { ...settings, onCardNumberBlur: checkCardCountry }) };
    } catch (cause) {
      // Always a string, while a successful build leaves `failure` undefined; the effect below
      // tells the two apart by that.
      return { form: nothing, failure: describeFailure(cause).message ?? 'unknownException' };
    }
  }, [
    spec,
    maxGuests,
    focusService,
    conditionValues,
    acceptedCards,
    billCountry,
    asksForCountry,
    isCardKnown,
    checkCardCountry,
  ]);

  // Not while drawing: it changes the store.
  useLayoutEffect(() => {
    // Runs before the screen is painted. With the empty form, the values already typed in this
    // step stay as they are.
    dispatch(storeForm(stepId, form));
  }, [dispatch, stepId, form]);

  useEffect(() => {
    // Keyed on the text: the same failure in successive builds is reported once, and again only if
    // another result came between.
    if (failure !== undefined) dispatch(giveUp(failure));
  }, [dispatch, failure]);

  return { form, focusService, checkCardCountry };
};
