import { useRef, useState } from "react";
import { Api } from "@/cloud/Api";
import { updatePreference } from "@/cloud/preferences";
import { succeeded } from "@/cloud/results";
import { showToast } from "@/platform/toasts";
import type { StoredObject } from "@/records/types";
import { failureText } from "../../forms/failureText";

/** Whether a phone receives alerts. A change shows at once, and is taken back when the cloud refuses it. */
export function usePushSwitch({ id, statusDictionary }: StoredObject) {
  const [isOn, setOn] = useState(String(statusDictionary.push) === "on");
  const wanted = useRef(isOn);
  const confirmed = useRef(isOn);

  async function toggle() {
    const value = !wanted.current;
    wanted.current = value;
    setOn(value);
    const mArgs = [{ name: "push", value: String(value) }];
    const result = await Api.executeAction(id, "SETUP", { mArgs });
    if (succeeded(result)) {
      confirmed.current = value;
      await updatePreference([{ section: "Notifications", name: "WARNING", value: "both" }]);
      return;
    }
    showToast(failureText(result));
    // A later press is on its way by now when the switch shows something else.
    if (wanted.current !== value) return;
    wanted.current = confirmed.current;
    setOn(confirmed.current);
  }

  return { isOn, toggle };
}
