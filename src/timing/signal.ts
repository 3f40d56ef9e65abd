/** A signal that others wait for. It may come again, for those who wait by then. */
export function createSignal() {
  let tell = () => {};
  let coming = Promise.resolve();
  const renew = () => {
    coming = new Promise((resolve) => {
      tell = resolve;
    });
  };
  renew();
  return {
    next: () => coming,
    emit() {
      tell();
      renew();
    },
  };
}
