import type { ListBody, RecordId } from "@/records/types";

/** What every cloud call resolves with. Calls never throw at a screen. */
export interface RestResult<T = unknown> {
  /** 200 on success, the HTTP status of an error answer, -1 without answer, 504 for an account request that timed out. */
  errCode: number;
  res?: T;
  /** Id of the created or updated resource. */
  id?: RecordId;
  /** The service's message key. */
  errMsg?: string;
}

export interface HttpAnswer<T = unknown> {
  status: number;
  headers: Record<string, string>;
  data: T;
}

/** A success status other than 200 is no success, and says nothing else. */
export type ServiceResult<T = unknown> = RestResult<HttpAnswer<T>> | false;

/** Whether a cloud call did what it was asked. Any success status but 200 comes as false and is none. */
export function succeeded<R extends { errCode: number }>(
  result: R | false | undefined,
): result is R & { errCode: 200 } {
  return codeOf(result) === 200;
}

/** The code of a cloud call's result; -1 where it has none. */
export function codeOf(result: { errCode: number } | false | undefined): number {
  return result ? result.errCode : -1;
}

/** Whether no answer came, or something on the way gave one in the service's place: what was asked for may be done. */
export const isAnswerLost = (result: Parameters<typeof codeOf>[0]) => [-1, 502, 504].includes(codeOf(result));

/** For what may be sent twice: asks again where the answer got lost on its way. */
export async function repeatLost<R extends { errCode: number } | false>(send: () => Promise<R>): Promise<R> {
  const result = await send();
  return isAnswerLost(result) ? send() : result;
}

/** As `isAnswerLost`, and where the service itself has failed: for what must neither be done twice nor called undone. */
export function isUnclear(result: { errCode: number } | false | undefined): boolean {
  const errCode = codeOf(result);
  return errCode === -1 || errCode >= 500;
}

/** The entries of a list that can be read; nothing when the call failed or something else has answered. */
export function resourcesOf<T>(result: ServiceResult<ListBody<T>>): T[] | undefined {
  const content: unknown = succeeded(result) ? result.res?.data?.content : undefined;
  if (!Array.isArray(content)) return undefined;
  return content.flatMap((entry) => (typeof entry?.resource === "object" ? (entry.resource ?? []) : []));
}
