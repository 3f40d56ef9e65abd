import { useCallback, useEffect, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { BoardSilent, isReadable, useBleWizard } from "@/capabilities/boards/pages";
import { useStep } from "@/shell/navigation/useStep";
import { colors, fontSizes, space } from "@/theme";
import { Button, GuidePage, P, WizardPage } from "@/ui";
import { AdviceBox } from "../../errors/AdviceBox";

/** Shows the board's identifier, for the customer service on the phone. No step leads here for now. */
export function CylinderGiveIdScreen() {
  const { t } = useTranslation("motor");
  const { navigation } = useStep();
  const { read } = useBleWizard();
  const [boardId, setBoardId] = useState<string>();
  const readId = useCallback(() => read("BOARD_ID").then(setBoardId), [read]);
  useEffect(() => {
    readId();
  }, [readId]);

  const header = { title: t("CYLINDERS_GIVE_ID_HEADER"), goBack: navigation.goBack };
  if (boardId !== undefined && !isReadable(boardId))
    return (
      <WizardPage {...header}>
        <BoardSilent onRetry={readId} />
      </WizardPage>
    );
  return (
    <WizardPage {...header}>
      <GuidePage
        picture="jackMotor"
        title={t("CYLINDERS_GIVE_ID_TITLE")}
        buttons={<Button title={t("CYLINDERS_GIVE_ID_BUTTON")} />}
      >
        <AdviceBox>
          <P centered style={styles.id}>
            {boardId}
          </P>
        </AdviceBox>
      </GuidePage>
    </WizardPage>
  );
}

const styles = StyleSheet.create({
  id: {
    fontSize: fontSizes.name,
    fontWeight: "bold",
    padding: space.m,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});
