import type { TFunction } from "i18next";
import type { SubscriptionInfo } from "../bellData";

/** Returns a year's price (`full`) and the first year's (`reduced`) as texts; `undefined` if the cloud has none. */
export function offerPrices(info: SubscriptionInfo, t: TFunction) {
  const { amount, discountedAmount, currency = "EUR", locale = "fr" } = info;
  const write = (cents: number | undefined) =>
    Number.isFinite(cents)
      ? t("translation:_price", {
          value: Math.round(cents as number) / 100,
          formatParams: { value: { currency, locale } },
        })
      : undefined;
  return { full: write(amount), reduced: write(discountedAmount) };
}
