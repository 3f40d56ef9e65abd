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
