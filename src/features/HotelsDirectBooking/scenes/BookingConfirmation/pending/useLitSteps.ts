import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { confirmationEvents } from '../confirmationEvents';
import { type LitStep, lightSteps } from './lightSteps';

/** How far the booking seems to be. `onDone` is called a moment after its result has come. */
export const useLitSteps = (first: LitStep, hasResult: boolean, onDone: () => void): LitStep => {
  const [lit, setLit] = useState(first);
  const steps = useRef<ReturnType<typeof lightSteps>>(undefined);
  const done = useEffectEvent(onDone);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a view has one wait
  useEffect(() => {
    const { stepsDone } = confirmationEvents;
    steps.current = lightSteps(first, { onLit: setLit, onLastStep: stepsDone, onDone: () => done() });
    return steps.current.stop;
  }, []);

  useEffect(() => {
    if (hasResult) steps.current?.hurry();
  }, [hasResult]);

  return lit;
};
