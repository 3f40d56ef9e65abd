import { object } from "yup";
import { brokenRules } from "./checkValues";
import { emailAddress, newPasswordUpTo50, sameAs } from "./rules";

const schema = object({
  login: emailAddress,
  password: newPasswordUpTo50,
  confirm: sameAs("password", "SUBSCRIBRE_PASSWORDS_MUST_MATCH"),
});

const tooShort = "Password must contain at least 6 characters";
const valid = { login: "ada@kyvo.test", password: "123456", confirm: "123456" };

test.each([
  ["a valid form breaks no rule", {}, []],
  [
    "a form with the longest password breaks no rule",
    { password: "x".repeat(50), confirm: "x".repeat(50) },
    [],
  ],
  [
    "an empty form gets a message for each missing field",
    { login: "", password: "", confirm: "" },
    ["The Email field is required", tooShort, "Password is required"],
  ],
  [
    "a form with every field wrong gets a message for each broken rule, in the order of its fields",
    { login: "ada love@kyvo.test", password: "12345", confirm: "1234" },
    [
      "Email field cannot contain spaces",
      "Email address is invalid",
      tooShort,
      "Passwords are not identical",
    ],
  ],
  [
    "a form with too long a password gets a message with the allowed length",
    { password: "x".repeat(51), confirm: "x".repeat(51) },
    ["This field cannot contain more than 50 characters"],
  ],
])("%s", (_, change, messages) => {
  expect(brokenRules(schema, { ...valid, ...change })).toEqual(messages);
});
