import { noteCloudTime } from "@/timing";
import { serverAddress } from "./credentials";
import { type HttpOutcome, type HttpRequest, http } from "./http";

/** The operations that a service offers under a version of their own. */
const serviceVersions: Record<string, string> = { qelt_setup: "v2" };

export function appendVersion(service: "velta" | "qelt", operation: string): string {
  const version = serviceVersions[`${service}_${operation}`];
  return version ? `${version}/` : "";
}

/** Calls a service of the chosen server. Never rejects, even when the phone can't read which server was chosen. */
export async function callService<T>(
  service: "velta" | "qelt",
  operation: string,
  request: Omit<HttpRequest, "url">,
  path = operation,
): Promise<HttpOutcome<T>> {
  const askedAt = Date.now();
  try {
    const address = `${await serverAddress()}/services/${service}`;
    const outcome = await http.send<T>({
      url: `${address}/${appendVersion(service, operation)}${path}`,
      ...request,
    });
    noteCloudTime(outcome.answer?.headers.date, askedAt);
    return outcome;
  } catch {
    return {};
  }
}
