import { useTranslation } from "react-i18next";
import { showToast } from "@/platform/toasts";
import { useStep } from "@/shell/navigation/useStep";
import { useDialog } from "@/ui/modal/useDialog";
import type { Outcome } from "./useBoardSettings";

const notices = { kept: "SETTING_NOT_TAKEN", unknown: "SETTING_NOT_READ_BACK" } as const;
const lists = { taken: "SETTINGS_TAKEN", kept: "SETTINGS_KEPT", unknown: "SETTINGS_NOT_READ_BACK" } as const;

/** How long a toast of several sentences stays, in ms. */
const READING_TIME = 8000;

/** Tells the user whether a gate has taken new settings. */
export function useOutcomes() {
  const { t } = useTranslation("motor");
  const dialog = useDialog();
  const { navigation } = useStep();
  /** Resolves once the user has closed the dialog. Whoever has left the page gets a toast instead. */
  const say = async (title: string, body: string) => {
    if (navigation.isFocused()) await dialog.tell({ title, body });
    else showToast(`${title}\n${body}`, { duration: READING_TIME });
  };
  return {
    say,
    /** Tells what became of one setting, unless the gate has taken it or a newer change has replaced it. */
    tell(outcome: Outcome | "outdated") {
      if (outcome === "kept" || outcome === "unknown") showToast(t(notices[outcome]));
    },
    /** Tells what became of several settings, by the names that the page gives them. */
    async tellAll(outcomes: ReadonlyMap<string, Outcome>, nameOf: (setting: string) => string) {
      const line = (outcome: Outcome) => {
        const names = [...outcomes].flatMap(([setting, became]) =>
          became === outcome ? [nameOf(setting)] : [],
        );
        return names.length > 0 ? [t(lists[outcome], { settings: names.join(", ") })] : [];
      };
      const lines = (["taken", "kept", "unknown"] as const).flatMap(line);
      await say(t("SETTINGS_NOT_ALL_TAKEN"), lines.join("\n\n"));
    },
  };
}
