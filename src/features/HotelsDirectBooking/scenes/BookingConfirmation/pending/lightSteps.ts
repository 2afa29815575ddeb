/** 1: sent, 2: reserved, 3: confirmed. */
export type LitStep = 1 | 2 | 3;

interface StepListeners {
  onLit(step: LitStep): void;
  /** The last step has been lit in its own time. */
  onLastStep(): void;
  /** The traveller has seen all steps, and there is a result. */
  onDone(): void;
}

/** Lights the steps of a booking one after the other, and faster once its result is there. */
export const lightSteps = (first: LitStep, { onLit, onLastStep, onDone }: StepListeners) => {
  let lit = first;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const next = (delay: number, deed: () => void) => {
    clearTimeout(timer);
    timer = setTimeout(deed, delay);
  };
  const light = (step: LitStep) => {
    lit = step;
    onLit(step);
  };
  const lightLast = () => {
    light(3);
    onLastStep();
  };

  if (lit === 1) {
    next(5000, () => {
      light(2);
      next(10_000, lightLast);
    });
  }

  return {
    hurry() {
      if (lit === 3) return onDone();
      if (lit === 2) {
        light(3);
        return next(1000, onDone);
      }
      light(2);
      next(400, () => {
        lightLast();
        next(1000, onDone);
      });
    },
    stop: () => clearTimeout(timer),
  };
};
