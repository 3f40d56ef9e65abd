import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { findEntry } from "@/config/findEntry";
import { settings } from "@/config/settings";

type Documents = Record<string, { documentFullPath?: string } | undefined>;

interface ProductInformation {
  data?: { translationFields?: Record<string, { documents?: { Notice?: Documents } } | undefined> };
}

const FALLBACK = "fr";

/** Resolves to the address of a kit's manual, in this language or else in French, or to false if there is none. */
export async function getManual(reference: string, language = FALLBACK): Promise<string | false> {
  const { url, token } = settings.productInformation;
  const query = new URLSearchParams({ token });
  const path = `mobile-interface/get-infos-product-by-ref/${encodeURIComponent(reference)}`;
  const result = await Api.getExternalFile<ProductInformation>(`${url}/${path}?${query}`);
  if (!succeeded(result)) return false;
  const translations = result.res?.data?.data?.translationFields ?? {};
  for (const code of [language, FALLBACK]) {
    const [manual] = Object.values(findEntry(translations, code)?.documents?.Notice ?? {});
    if (manual?.documentFullPath) return manual.documentFullPath.replace("\\", "");
  }
  return false;
}
