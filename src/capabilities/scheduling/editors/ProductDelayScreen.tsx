import { useRoute } from "@react-navigation/native";
import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { NO_DAYS } from "@/device/tasks/date";
import { readDelay, writeDelay } from "@/records/delay";
import type { RouteOf } from "@/shell/navigation/routes";
import { colors, space } from "@/theme";
import { TimeWheel } from "@/ui";
import { ActionList } from "./ActionList";
import { TaskEditorPage } from "./TaskEditorPage";
import { useSaveTask, useTell } from "./useSaveTask";
import { useTaskActions } from "./useTaskActions";

/** Has a device do something once, after a delay. */
export function ProductDelayScreen() {
  const {
    itemId,
    taskName,
    taskObject,
    initTime = "00:00:00",
    title,
  } = useRoute<RouteOf<"ProductDelay">>().params;
  const { t } = useTranslation();
  const tell = useTell();
  const { isSaving, isSaved, save } = useSaveTask();
  const [duration, setDuration] = useState(() => readDelay(initTime));
  const actions = useTaskActions(itemId, taskObject);

  function start() {
    const time = writeDelay(duration);
    if (time) save(itemId, taskName, { time }, NO_DAYS, actions.script());
    else tell("DAYS_MANDATORY_TITLE", "DELAY_MANDATORY_DESCRIPTION");
  }

  return (
    <TaskEditorPage
      title={title}
      submitTitle={t("scenarios:START_DELAY")}
      isSaving={isSaving}
      isSaved={isSaved}
      onSubmit={start}
    >
      <View style={styles.box}>
        <TimeWheel value={duration} onChange={setDuration} />
      </View>
      <ActionList {...actions} />
    </TaskEditorPage>
  );
}

const styles = StyleSheet.create({
  box: {
    minHeight: 200,
    justifyContent: "center",
    paddingHorizontal: space.s,
    borderWidth: 1,
    borderColor: colors.grey,
  },
});
