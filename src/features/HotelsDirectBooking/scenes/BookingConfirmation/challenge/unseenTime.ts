const PATIENCE = 120_000;

/**
 * How long the bank may check the traveller unseen. Checks in a row share this time: while their answers get lost, each
 * would otherwise bring the next one, without end.
 */
export const createUnseenTime = () => {
  let endsAt: number | undefined;
  return {
    /** Milliseconds. They begin to pass when this is first asked. */
    left: () => {
      endsAt ??= Date.now() + PATIENCE;
      return Math.max(endsAt - Date.now(), 0);
    },
    /** The traveller has been asked, or has been away. */
    renew: () => {
      endsAt = undefined;
    },
  };
};

export type UnseenTime = ReturnType<typeof createUnseenTime>;
