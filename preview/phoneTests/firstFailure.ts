const isStep = (line: string) => /^\s+at /.test(line);
const isElsewhere = (line: string) => isStep(line) && /node_modules|phoneTests|node:|<anonymous>/.test(line);

export type Tell = (failure: unknown) => boolean;

/** Keeps the first thing that goes wrong: what follows from it would only hide it. */
export const watchForFailures = () => {
  let first: Error | undefined;
  return {
    tell(failure: unknown) {
      const { message = String(failure), stack = message, componentStack = '' } = Object(failure);
      const lines = `${stack}${componentStack}`.split('\n');
      // The app's own steps lead to the cause, where there are any.
      const own = lines.filter(line => !isElsewhere(line));
      first ??= Object.assign(new Error(message), { stack: (own.some(isStep) ? own : lines).join('\n') });
      return true;
    },
    throwFirst() {
      if (first) throw first;
    },
  };
};
