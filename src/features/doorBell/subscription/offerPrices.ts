import type { TFunction } from "i18next";
import type { SubscriptionInfo } from "../bellData";

/** A year's price and that of the first year, as people write them; nothing where the cloud has named none. */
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
