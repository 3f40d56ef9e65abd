/** A signal that can come several times: each call of `next` waits for the next one. */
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
