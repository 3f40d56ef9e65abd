/*
 * Plays the pages on which a door bell's subscription is bought or ended. checkout and portal need
 * a session and open a visit, which keeps the home and the bells that page may act on. Their
 * buttons carry the visit's id in the address; the pay and end routes look the visit up by it and
 * pass it to setPaid. Being paid is stored the other way round, as a bell whose disabled flag is
 * false.
 */
import { randomUUID } from "node:crypto";
import { type Call, type Route, sessionOf } from "../http/call";
import { WebAnswer } from "../http/webAnswer";
import type { Home } from "../world/home";
import type { HomeRecord } from "../world/records";
import { Refusal } from "../world/refusal";
import { paymentEndPoints } from "./endPoints";
import { button, harmless, page } from "./pages";

interface Visit {
  home: Home;
  bells: HomeRecord[];
}

/**
 * The amount is in hundredths: 2499 shows as €24.99, and a bell without subscription info as
 * €0.00.
 */
const price = ({ details }: HomeRecord) => {
  const { subscriptionInfo } = details.deviceData as { subscriptionInfo?: { discountedAmount: number } };
  return `€${((subscriptionInfo?.discountedAmount ?? 0) / 100).toFixed(2)}`;
};

/**
 * An id that isn't among the visit's own bells is refused before anything is scheduled. The flag
 * is set in a callback given to home.after, and home.changed has to follow it there, once the new
 * value is in place.
 */
function setPaid({ home, bells }: Visit, id: string | undefined, isPaid: boolean): void {
  // The id from the path is text, so the record's id is turned into text to compare.
  const bell = bells.find((record) => String(record.id) === id);
  if (!bell) throw new Refusal(404, "object_not_found", `There is no door bell ${id} to pay for.`);
  home.after(home.pace.payment, () => {
    bell.flags.disabled = !isPaid;
    home.changed(bell);
  });
}

/** Only the first page gets the session's token. It opens a visit, by which the next pages know the user. */
export function paymentRoutes(): Route[] {
  // Kept on this side because a plain HTML form can't send an Authorization header with its POST.
  const visits = new Map<string, Visit>();

  function open(call: Call, isMeant: (record: HomeRecord) => boolean) {
    // Not `homeOf`, which may return a copy of what was: the payment would change nothing.
    const { home } = sessionOf(call).account;
    const visit = { home, bells: home.ofType("VDoorBell").filter(isMeant) };
    const id = randomUUID();
    visits.set(id, visit);
    return { id, ...visit };
  }
  function visitOf({ params }: Call): Visit {
    const visit = visits.get(params.visit ?? "");
    if (!visit) throw new Refusal(404, "visit_not_found", "This payment has ended.");
    return visit;
  }

  function checkout(call: Call) {
    const wanted = call.query.get("objectId");
    // Without an objectId, wanted is null, which equals no text, so the list stays empty and the
    // 404 below follows.
    const { id, bells } = open(call, (record) => String(record.id) === wanted);
    const [bell] = bells;
    if (!bell) throw new Refusal(404, "object_not_found", `There is no door bell ${wanted} to pay for.`);
    // Relative to the page at /payments/checkout, where the browser replaces the last segment,
    // this leads to /payments/checkout/ and the visit's id.
    const steps = `checkout/${id}`;
    return page(
      "Your subscription",
      `<p>${harmless(bell.name)}: one year for ${price(bell)}</p>
      ${button("Pay", `${steps}/pay/${bell.id}`, "main")}
      ${button("Stop at the bank", `${steps}/stop`)}
      <a href="checkout/cancel">Cancel</a><a href="terms">Terms of sale</a>`,
    );
  }

  function portal(call: Call) {
    // The filter runs once, on opening, so this visit can only end subscriptions that were active
    // at that moment.
    const { id, bells } = open(call, ({ flags }) => !flags.disabled);
    const lines = bells.map(
      (bell) => `<section>${harmless(bell.name)}: ${price(bell)} a year
        ${button("End this subscription", `portal/${id}/end/${bell.id}`)}</section>`,
    );
    return page(
      "Your subscriptions",
      `${lines.join("") || "<p>None</p>"}<a href="invoices">Invoices</a><a href="portal/return">Back to the app</a>`,
    );
  }

  // Returns a handler, not a page, so that several routes can share it with their own titles.
  const landing = (title: string) => () => page(title, "<p>You can go back to the app.</p>");
  return [
    { method: "GET", path: "checkout", handle: checkout },
    {
      method: "POST",
      path: "checkout/:visit/pay/:id",
      handle: (call) => {
        // An unknown visit or bell throws here, so the browser is not sent on to the success page.
        // The 303 that follows makes it fetch that page by GET, and reloading it doesn't pay
        // again.
        setPaid(visitOf(call), call.params.id, true);
        return WebAnswer.redirect(paymentEndPoints(call.origin).checkoutSession.successRedirectUrl);
      },
    },
    {
      method: "POST",
      path: "checkout/:visit/stop",
      // Stopping changes no bell, so the visit isn't looked up.
      handle: ({ origin }) => WebAnswer.redirect(paymentEndPoints(origin).checkoutSession.cancelRedirectUrl),
    },
    { method: "GET", path: "checkout/cancel", handle: landing("Cancelled") },
    { method: "GET", path: "checkout/success", handle: landing("Paid") },
    { method: "GET", path: "terms", handle: () => page("Terms of sale", "<p>A year is a year.</p>") },
    { method: "GET", path: "portal", handle: portal },
    {
      method: "POST",
      path: "portal/:visit/end/:id",
      handle: (call) => {
        setPaid(visitOf(call), call.params.id, false);
        // From portal/visit/end/id, two steps up from the folder "end/" lead to "portal/", and so
        // to portal/return.
        return page("It has ended", `<a href="../../return">Back to the app</a>`);
      },
    },
    { method: "GET", path: "invoices", handle: () => page("Invoices", "<p>None yet</p>") },
    { method: "GET", path: "portal/return", handle: landing("Done") },
  ];
}
