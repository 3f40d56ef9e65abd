import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { followSave } from "@/shell/followSave";
import { useIsOpen } from "@/shell/useIsOpen";
import { useDialog } from "@/ui";
import { saveOptions } from "../tasks/saveTask";

/** Titles and messages of the editors' dialogs, in the namespace "scenarios". */
export function useTell() {
  const { t } = useTranslation("scenarios");
  const dialog = useDialog();
  return (title: string, message: string) => dialog.tell({ title: t(title), body: t(message) });
}

/**
 * Saves one task at a time. If that fails the user is told, even after leaving the editor. `save` resolves to whether
 * the task is saved, and to false once the editor is closed.
 */
export function useSaveTask() {
  const tell = useTell();
  const isBusy = useRef(false);
  const isOpen = useIsOpen();
  const [isSaving, setSaving] = useState(false);
  const [isSaved, setSaved] = useState(false);

  const setBusy = (busy: boolean) => {
    isBusy.current = busy;
    setSaving(busy);
  };
  async function save(...task: Parameters<typeof saveOptions>): Promise<boolean> {
    if (isBusy.current) return false;
    setBusy(true);
    const saving = saveOptions(...task).then(({ status }) => status === "ok");
    const isDone = await followSave(Number(task[0]), saving, { tellsItself: isOpen });
    if (!isOpen()) return false;
    setBusy(false);
    setSaved(isDone);
    if (!isDone) tell("SCHEDULE_TASK_CREATION_FAILED", "SCHEDULE_TASK_CREATION_FAILED_DESCRIPTION");
    return isDone;
  }
  return { isSaving, isSaved, save };
}
