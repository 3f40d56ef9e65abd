/** Where the app sends whoever wants to pay, and the addresses that end it. */
export function paymentEndPoints(origin: string) {
  const page = (name: string) => `${origin}/payments/${name}`;
  return {
    portalSession: { uri: page("portal"), returnRedirectUrl: page("portal/return") },
    checkoutSession: {
      uri: page("checkout"),
      cancelRedirectUrl: page("checkout/cancel"),
      successRedirectUrl: page("checkout/success"),
    },
  };
}
