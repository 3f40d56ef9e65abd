export type PhoneOS = "android" | "ios";
