import { useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Api } from "@/cloud/Api";
import { commandDevice } from "@/cloud/commands/commandDevice";
import { succeeded } from "@/cloud/results";
import type { RecordId } from "@/records/types";
import { tellFailure } from "@/shell/tellFailure";
import { fontSizes, space, Text, useTheme } from "@/theme";
import { Button, P } from "@/ui";
import { isNewer, latestVersion } from "./versions";

type State = "init" | "callServer" | "uptodate" | "newVersionAvailable" | "installUpdate" | "updateDone";

const texts: Record<State, string> = {
  init: "CHECK_FOR_UPDATE",
  callServer: "CHECK_FOR_UPDATE_CALL",
  uptodate: "APP_IS_UP_TO_DATE",
  newVersionAvailable: "APP_NEW_VERSION_AVAILABLE",
  installUpdate: "APP_UPDATE_REQUEST",
  updateDone: "APP_UPDATE_DONE",
};

interface ApplicationVersionProps {
  itemId: RecordId;
  installed: string;
}

/** The version of an application, and the button that installs a newer one. */
export function ApplicationVersion({ itemId, installed }: ApplicationVersionProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const [state, setState] = useState<State>("init");
  const [version, setVersion] = useState(installed);

  const check = async () => {
    setState("callServer");
    const apps = await Api.getApps();
    if (!succeeded(apps)) {
      tellFailure();
      setState("init");
      return;
    }
    const latest = String(latestVersion(apps.data) ?? installed);
    setVersion(latest);
    setState(isNewer(latest, installed) ? "newVersionAvailable" : "uptodate");
  };
  const install = async () => {
    setState("installUpdate");
    const isTaken = await commandDevice({ id: itemId, action: "UPDATE", about: "app_version" });
    setState(isTaken ? "updateDone" : "newVersionAvailable");
  };
  const text = t(texts[state], { version });
  return (
    <View style={styles.version}>
      <Text style={[styles.number, { color: theme["card--color--text"] }]}>
        {state === "updateDone" ? version : installed}
      </Text>
      {state === "init" ? <Button justWidth altStyle title={text} onPress={check} /> : <P>{text}</P>}
      {state === "newVersionAvailable" && (
        <Button justWidth title={t("APP_UPDATE_INSTALL")} onPress={install} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  version: { gap: space.m, paddingVertical: space.m, alignItems: "flex-start" },
  number: { fontSize: fontSizes.name, fontWeight: "bold" },
});
