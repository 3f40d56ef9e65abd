/** A request that the cloud answers with an error; the text says in plain words what was wrong. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly msgKey: string,
    text: string,
  ) {
    super(text);
  }
}
