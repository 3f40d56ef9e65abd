import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { showAlert } from "@/platform/alerts";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { saveOptions } from "../tasks/saveTask";

/** Titles and messages of the editors' alerts, in the namespace "scenarios". */
export function useTell() {
  const { t } = useTranslation("scenarios");
  return (title: string, message: string) => showAlert(t(title), t(message), [{ text: "OK" }]);
}

/** Saves a task once at a time, and tells when the server refused it. */
export function useSaveTask() {
  const tell = useTell();
  const isBusy = useRef(false);
  const [isSaving, setSaving] = useState(false);
  const [isSaved, setSaved] = useState(false);

  const setBusy = (busy: boolean) => {
    isBusy.current = busy;
    setSaving(busy);
  };
  async function save(...task: Parameters<typeof saveOptions>): Promise<boolean> {
    if (isBusy.current) return false;
    setBusy(true);
    // The device may have been deleted elsewhere while its editor was open.
    const isThere = getObjectById(appState(), task[0]) !== undefined;
    const { status } = isThere ? await saveOptions(...task) : { status: "error" };
    setBusy(false);
    setSaved(status === "ok");
    if (status === "ok") return true;
    tell("SCHEDULE_TASK_CREATION_FAILED", "SCHEDULE_TASK_CREATION_FAILED_DESCRIPTION");
    return false;
  }
  return { isSaving, isSaved, save };
}
