import { serverAddress } from "./credentials";

/** The operations that a service offers under a version of their own. */
const serviceVersions: Record<string, string> = { qelt_setup: "v2" };

export function appendVersion(service: "velta" | "qelt", operation: string): string {
  const version = serviceVersions[`${service}_${operation}`];
  return version ? `${version}/` : "";
}

export async function serviceAddress(service: "velta" | "qelt", operation: string, path = operation) {
  return `${await serverAddress()}/services/${service}/${appendVersion(service, operation)}${path}`;
}
