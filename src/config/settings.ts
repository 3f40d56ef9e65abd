import { pageOrigin } from "./pageOrigin";

const withoutFinalSlash = (address: string) => address.replace(/\/+$/, "");

/** Addresses, identifiers and numbers that the maker changes without touching code or texts. */
export const settings = {
  /** The cloud. In a browser the app speaks to the server that delivered it, unless the build names one. */
  serverUrl: withoutFinalSlash(
    process.env.EXPO_PUBLIC_SERVER_URL || pageOrigin || "https://cloud.kyvo.example",
  ),
  /** Further servers that testers may choose. */
  testServers: {
    preprod: "https://preprod.kyvo.example",
    test: "https://test.kyvo.example",
    ravona: "https://ravona.kyvo.example",
    selvane: "https://selvane.kyvo.example",
    platformProduction: "https://platform.kyvo.example",
    platformPreprod: "https://platform-preprod.kyvo.example",
    platformDemo: "https://platform-demo.kyvo.example",
  },
  /** The maker's page about gate motors: manuals and maintenance. */
  gateMotorPageUrl: "https://www.kyvo.example/gate-motors",
  /** Name of an account that was registered without one. */
  defaultUserName: "Kyvo",
  /** The app's client at the Google identity provider. */
  googleWebClientId: "kyvo-web-client.example",
  /** Number of the push-messaging project. */
  pushSenderId: "000000000000",
};
