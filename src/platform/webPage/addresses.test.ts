import { isSecure, mayLoad } from "./addresses";

test.each([
  ["https://pay.example/checkout", true, true],
  ["http://127.0.0.1:8321/payments/portal", true, true],
  ["about:srcdoc", false, true],
  ["http://pay.example/checkout", false, false],
  ["http://localhost.pay.example/", false, false],
  ["http://localhost:1@pay.example/", false, false],
  ["intent://pay#Intent;scheme=bank;end", false, false],
  ["javascript:alert(1)", false, false],
])("the web page %s gets the user's session: %s; may be opened: %s", (address, getsSession, isShown) => {
  expect([isSecure(address), mayLoad(address)]).toEqual([getsSession, isShown]);
});
