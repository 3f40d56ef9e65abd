import { useTranslation } from "react-i18next";
import { showToast } from "@/platform/toasts";
import { useDialog } from "@/ui/modal/useDialog";
import type { Outcome } from "./useBoardSettings";

const notices = { kept: "SETTING_NOT_TAKEN", unknown: "SETTING_NOT_READ_BACK" } as const;
const lists = { taken: "SETTINGS_TAKEN", kept: "SETTINGS_KEPT", unknown: "SETTINGS_NOT_READ_BACK" } as const;

/** Tells the user what a gate has made of new settings. */
export function useOutcomes() {
  const { t } = useTranslation("motor");
  const dialog = useDialog();
  return {
    /** One setting; nothing where the gate has taken it. */
    tell(outcome: Outcome | "outdated") {
      if (outcome === "kept" || outcome === "unknown") showToast(t(notices[outcome]));
    },
    /** Several, by the names that the page gives them. Ends when the user has read it. */
    async tellAll(outcomes: ReadonlyMap<string, Outcome>, nameOf: (setting: string) => string) {
      const line = (outcome: Outcome) => {
        const names = [...outcomes].flatMap(([setting, became]) =>
          became === outcome ? [nameOf(setting)] : [],
        );
        return names.length > 0 ? [t(lists[outcome], { settings: names.join(", ") })] : [];
      };
      const lines = (["taken", "kept", "unknown"] as const).flatMap(line);
      await dialog.tell({ title: t("SETTINGS_NOT_ALL_TAKEN"), body: lines.join("\n\n") });
    },
  };
}
