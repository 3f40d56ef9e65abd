/*
 * Finds the first route that fits a call's path and method, so the order of the routes counts. If
 * only the path fits, the refusal is a 405 that lists the known methods; otherwise it is a 404.
 */
import { Refusal } from "../world/refusal";
import type { Call, Route } from "./call";

function match(pattern: string, path: string): Record<string, string> | undefined {
  const wanted = pattern.split("/");
  const given = path.split("/");
  // A named segment thus stands for exactly one part: "checkout/:visit/stop" doesn't fit
  // "checkout/stop".
  if (wanted.length !== given.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, segment] of wanted.entries()) {
    const value = given[index] ?? "";
    // Decoded only after the split, so an encoded slash stays inside its value.
    if (segment.startsWith(":")) params[segment.slice(1)] = decodeURIComponent(value);
    else if (segment !== value) return undefined;
  }
  return params;
}

export function matchRoute(routes: Route[], prefix: string, { method, path }: Call) {
  const methods: string[] = [];
  for (const route of routes) {
    const params = match(prefix + route.path, path);
    if (params && route.method === method) return { route, params };
    if (params) methods.push(route.method);
  }
  if (methods.length > 0) {
    throw new Refusal(405, "web_error_method", `${path} knows ${methods.join(", ")}, not ${method}.`);
  }
  throw new Refusal(404, "web_error_not_found", `There is nothing at ${method} ${path}.`);
}
