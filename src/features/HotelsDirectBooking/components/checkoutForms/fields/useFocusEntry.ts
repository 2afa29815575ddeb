import { useLayoutEffect, useRef } from 'react';
import { Keyboard } from 'react-native';
import { useSteadyCallback } from '@/shared/kit/useSteadyCallback';
import type { FieldProperties } from './fieldProperties';
import type { FocusTarget } from './focusService';

/** The name under which a field is known to the form's focus service, and to whoever scrolls to it. */
export const focusNameOf = ({ path, config }: Pick<FieldProperties, 'path' | 'config'>) =>
  path.length ? path.join('.') : (config.currentFieldPath ?? '');

/**
 * Makes a field's view known to the form's focus service while it is there. `way` leads into a field that takes no
 * text; with null the keyboard passes it by.
 */
export const useFocusEntry = (
  name: string,
  { focusService }: FieldProperties['config'],
  way?: (() => void) | null,
) => {
  const view = useRef<FocusTarget>(null);
  const lead = useSteadyCallback(() => way?.());
  const steadyWay = way && lead;

  useLayoutEffect(() => {
    if (!focusService || !view.current) return;
    focusService.storeRef(name, view.current, steadyWay);
    return () => focusService.destroyRef(name);
  }, [focusService, name, steadyWay]);

  return {
    /** For the field's text input or button. */
    viewRef: (target: FocusTarget | null) => {
      view.current = target;
    },
    markCurrent: () => focusService?.setCurrent(name),
  };
};

/** What the return key does: on to the next field, from the last one back to the first. */
export const goToNextField = ({ focusService, isLastFormElement }: FieldProperties['config']) => {
  const hasMoved = !isLastFormElement && (focusService?.focusNext() || focusService?.focusFirst());
  if (!hasMoved) Keyboard.dismiss();
};
