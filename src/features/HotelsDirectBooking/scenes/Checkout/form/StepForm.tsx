import { type Ref, useEffect, useEffectEvent, useLayoutEffect, useMemo } from 'react';
import { saveForm } from '@/store/actions/common';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { type FormHandle, FormView } from '../../../components/checkoutForms/fields/FormView';
import { checkoutFormTemplates } from '../../../components/checkoutForms/fields/templates';
import type { BuiltForm } from '../../../components/checkoutForms/schema/buildFormFromSpec';
import type { FormValue } from '../../../components/checkoutForms/schema/formValue';
import { getExpectedCvvLength } from '../../../payment/cards/cardNumberRules';
import { changeForm } from './changeForm';
import { useFreshStarts } from './useFreshStarts';
import { withDefaults } from './withDefaults';

interface StepFormProps {
  ref: Ref<FormHandle>;
  stepId: string;
  form: BuiltForm;
  /** Told the path of each field that was changed. */
  onChange: (path: readonly string[]) => void;
  /** The form begins anew. */
  onRestart: () => void;
}

const untouched: FormValue = {};

/** A step's fields and what stands in them. The value lives in the store. */
export const StepForm = ({ ref, stepId, form, onChange, onRestart }: StepFormProps) => {
  const dispatch = useAppDispatch();
  const kept = useAppSelector(state => state.form[stepId]);
  const saved = kept ?? untouched;
  const value = useMemo(() => withDefaults(saved, form.defaultValues), [saved, form]);
  useLayoutEffect(() => {
    if (value !== saved) dispatch(saveForm(stepId, value));
  }, [dispatch, stepId, value, saved]);

  const cardNumber = saved.cardToken as string | undefined;
  const codeLength = useMemo(() => getExpectedCvvLength(cardNumber), [cardNumber]);
  // Another brand of card can make a security code wrong that was right: all fields are looked at again.
  // biome-ignore lint/correctness/useExhaustiveDependencies: see above
  const templates = useMemo(() => ({ ...checkoutFormTemplates }), [codeLength]);

  // A booking that ends takes the payment with it.
  const starts = useFreshStarts(kept === undefined);
  const tellStart = useEffectEvent(onRestart);
  useEffect(() => {
    if (starts > 0) tellStart();
  }, [starts]);

  return (
    <FormView
      // A form that begins anew has no mistakes to mark yet.
      key={starts}
      ref={ref}
      onChange={(changed, path) => {
        dispatch(changeForm(stepId, changed, path));
        onChange(path);
      }}
      options={form.options}
      templates={templates}
      type={form.type}
      value={value}
    />
  );
};
