import appConfig from "../../../app.json";
import { phoneOS } from "../phoneOS";

export interface TestIdProps {
  testID?: string;
  accessibilityLabel?: string;
}

/** Props by which UI automation and screen readers find an element. Android automation wants a resource name. */
export function buildTestId(label?: string): TestIdProps {
  if (!label) return {};
  const testID = phoneOS() === "ios" ? label : `${appConfig.expo.android.package}:id/${label}`;
  return { testID, accessibilityLabel: label };
}
