/** What a browser gets in place of JSON: a page, or a redirection to another page. */
export class WebAnswer {
  private constructor(
    readonly status: number,
    readonly headers: Record<string, string>,
    readonly text = "",
  ) {}

  static page(text: string): WebAnswer {
    return new WebAnswer(200, { "Content-Type": "text/html; charset=utf-8" }, text);
  }

  static redirect(address: string): WebAnswer {
    return new WebAnswer(303, { Location: address });
  }
}
