const PATIENCE = 1000;

/** Whether the storage writes, fails or hangs: it must not keep the traveller's choice. */
export const waitForStorage = (written: Promise<void>) =>
  new Promise<void>(resolve => {
    const timer = setTimeout(resolve, PATIENCE);
    const goOn = () => {
      clearTimeout(timer);
      resolve();
    };
    written.then(goOn, goOn);
  });
