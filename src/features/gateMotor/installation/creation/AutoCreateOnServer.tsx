import { useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import type { BleWizard } from "@/capabilities/boards/pages";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { Button, H1, P, Waiting } from "@/ui";

export interface CreationOutcome {
  itemId?: RecordId;
  exists?: boolean;
  existsElsewhere?: boolean;
}

type Stage = "request" | "created" | "object_exists" | "object_exists_elsewhere" | "failed";

interface AutoCreateOnServerProps {
  /** Modals stand outside the wizard, so they are given its context. */
  uBleWizard: BleWizard;
  /** Told once the board has its record, or once the user has read why it got none. */
  callback: (outcome: CreationOutcome) => void;
}

function stageOf(refusal: string | undefined): Stage {
  return refusal === "object_exists" || refusal === "object_exists_elsewhere" ? refusal : "failed";
}

/** Gives the board its record on the account, and takes it off the Wi-Fi that it may know from elsewhere. */
export function AutoCreateOnServer({ uBleWizard, callback }: AutoCreateOnServerProps) {
  const { t } = useTranslation("motor");
  const [stage, setStage] = useState<Stage>("request");

  const clearWifi = async () => {
    await uBleWizard.read("BOARD_ID");
    await uBleWizard.disconnectWifi();
  };
  const create = async () => {
    setStage("request");
    const result = await uBleWizard.doCreateOnServer().catch(() => undefined);
    if (result && succeeded(result) && result.id !== undefined) {
      setStage("created");
      callback({ itemId: result.id });
    } else {
      setStage(stageOf(result ? result.errMsg : undefined));
    }
  };
  const start = useEffectEvent(() => {
    // A board that knows no Wi-Fi yet has nothing to forget.
    clearWifi().catch(() => undefined);
    create();
  });
  useEffect(() => start(), []);

  const views: Record<Stage, React.ReactNode> = {
    request: (
      <>
        <H1>{t("REQUESTING_TITLE")}</H1>
        <P>{t("REQUESTING_BODY")}</P>
        <Waiting />
      </>
    ),
    created: <P>{t("CYLINDER_AUTOCREATED_OK")}</P>,
    object_exists: (
      <>
        <H1>{t("CYLINDER_AUTOCREATED_OBJECT_EXISTS_TITLE")}</H1>
        <P>{t("CYLINDER_AUTOCREATED_OBJECT_EXISTS_BODY")}</P>
        <Button altStyle title={t("CREATE_ABORT_BUTTON")} onPress={() => callback({ exists: true })} />
      </>
    ),
    object_exists_elsewhere: (
      <>
        <P>{t("CYLINDER_AUTOCREATED_OBJECT_EXISTS_ELSEWHERE")}</P>
        <Button title="OK" onPress={() => callback({ existsElsewhere: true })} />
      </>
    ),
    failed: (
      <>
        <H1>{t("AUTOLEARN_ERROR")}</H1>
        <P>{t("CREATE_FAILED_BODY")}</P>
        <Button title={t("TEST_TRY_AGAIN")} onPress={create} />
        <Button altStyle title={t("CLOSE")} onPress={() => callback({})} />
      </>
    ),
  };
  return <View style={styles.content}>{views[stage]}</View>;
}

const styles = StyleSheet.create({ content: { gap: 16 } });
