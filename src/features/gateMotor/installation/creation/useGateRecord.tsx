import { useRef, useState } from "react";
import { useTranslation } from "react-i18next";
import { reportLearnt } from "@/capabilities/boards";
import { useBleWizard, useBoardCreation } from "@/capabilities/boards/pages";
import { Api } from "@/cloud/Api";
import { renameDevice } from "@/device/commands/renameDevice";
import type { RecordId } from "@/records/types";
import { useLeaveWizard } from "@/shell/navigation/useLeaveWizard";
import { Button, GuidePage } from "@/ui";
import { CreationPage } from "./CreationPage";

type Work = (itemId: RecordId) => unknown;

interface Unnamed {
  name: string;
  tryAgain: () => void;
  goOn: () => void;
}

/**
 * The record of a gate that has learnt its way. Another phone may have deleted it since the gate was registered: the
 * board then gets a new one first.
 */
export function useGateRecord() {
  const { t } = useTranslation("motor");
  const { resumeItemId } = useBleWizard();
  const leaveWizard = useLeaveWizard();
  const waiting = useRef<Work>(undefined);
  const [unnamed, setUnnamed] = useState<Unnamed>();
  const creation = useBoardCreation({
    onCreated(itemId) {
      reportLearnt(itemId);
      waiting.current?.(itemId);
    },
  });

  const withRecord = async (work: Work) => {
    const itemId = await Api.unlessDeleted(resumeItemId);
    if (itemId !== undefined) return work(itemId);
    waiting.current = work;
    return creation.create();
  };
  /** Calls `work` once the gate has its name, or once the user has chosen to go on without it. */
  const withName = (name: string | null | undefined, work: Work) => {
    setUnnamed(undefined);
    withRecord(async (itemId) => {
      if (!name || (await renameDevice(itemId, name, true))) return work(itemId);
      return setUnnamed({
        name,
        tryAgain: () => withName(name, work),
        goOn: () => withName(undefined, work),
      });
    });
  };

  const leave = () => leaveWizard();
  const isCreating = creation.stage !== "idle" && creation.stage !== "created";
  return {
    withName,
    /** Replaces the page while the gate has no record, or couldn't be renamed. */
    recordPage: isCreating ? (
      <CreationPage creation={{ ...creation, startOver: leave }} onElsewhere={leave} />
    ) : (
      unnamed && (
        <GuidePage
          picture="error"
          title={t("translation:SETTING_FAILED", { name: unnamed.name })}
          buttons={
            <>
              <Button title={t("TEST_TRY_AGAIN")} onPress={unnamed.tryAgain} />
              <Button altStyle noBorder title={t("IGNORE_BUTTON")} onPress={unnamed.goOn} />
            </>
          }
        />
      )
    ),
  };
}
