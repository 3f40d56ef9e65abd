let cancel: (() => void) | undefined;

/** The dialog that is open, for code outside the components. */
export const openDialog = {
  /** As if the user had tapped beside it. */
  cancel: () => cancel?.(),

  /** Answers what forgets it again. */
  is(cancelIt: () => void) {
    cancel = cancelIt;
    return () => {
      if (cancel === cancelIt) cancel = undefined;
    };
  },
};
