/** The pages on which users pay, and the addresses that tell the app how a payment has ended. */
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
