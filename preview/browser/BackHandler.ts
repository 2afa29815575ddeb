type Handler = () => boolean | null | undefined;

let handlers: Handler[] = [];

export const BackHandler = {
  addEventListener(_event: 'hardwareBackPress', handler: Handler) {
    handlers.push(handler);
    return {
      remove() {
        handlers = handlers.filter(other => other !== handler);
      },
    };
  },
  exitApp() {},
};

/** The latest listener is asked first; the first one that answers true has dealt with the press. */
export const isBackPressHandled = () => [...handlers].reverse().some(handler => handler() === true);
