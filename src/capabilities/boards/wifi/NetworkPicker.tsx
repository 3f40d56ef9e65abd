import { type ReactNode, useEffect, useEffectEvent, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { AnimationPlayer } from "@/animations";
import { wifiAnimation } from "@/animations/documents";
import { space, useTheme } from "@/theme";
import { Answers, dialogTitle, H1, type ModalButton, ModalContainer, P, useOnceDrawn } from "@/ui";
import type { WifiNetwork } from "../link/boardTypes";
import { ManualForm } from "./ManualForm";

export interface ChosenNetwork {
  ssid: string;
  /** Only given if the network was typed by hand. */
  password?: string;
}

/** Most boards have told by now what they hear, in ms. Whoever types the name needn't wait for the others. */
const USUAL_SCAN = 5000;

interface NetworkPickerProps {
  /** Stands above the networks. */
  introduction: string;
  /** Resolves to `undefined` if the board is lost; the page beneath says so. */
  findNetworks: () => Promise<WifiNetwork[] | undefined>;
  /** The network chosen before. */
  selected?: string;
  /** The number of a product whose network may be typed by hand. */
  reference?: string;
  /** Called without a network if the user chooses none, or if the board is lost. */
  onAnswer: (network?: ChosenNetwork) => void;
}

/** The card in which the user chooses among the networks that the board receives. */
export function NetworkPicker({
  introduction,
  findNetworks,
  selected,
  reference,
  onAnswer,
}: NetworkPickerProps) {
  const { t } = useTranslation("motor");
  const { theme } = useTheme();
  const [networks, setNetworks] = useState<WifiNetwork[]>();
  const [ssid, setSsid] = useState(selected);
  const [isLate, setLate] = useState(false);
  const choose = useOnceDrawn(() => ssid !== undefined && onAnswer({ ssid }));
  const giveUp = useEffectEvent(() => onAnswer());

  useEffect(() => {
    const timer = setTimeout(setLate, USUAL_SCAN, true);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    let isShown = true;
    findNetworks().then((found) => {
      if (!isShown) return;
      if (found) setNetworks(found);
      else giveUp();
    });
    return () => {
      isShown = false;
    };
  }, [findNetworks]);

  const card = (title: string, content: ReactNode, buttons: ModalButton[] = []) => (
    <ModalContainer hideCloseButton buttons={buttons}>
      <P>{t("WIFI_YOUR_NETWORK").toUpperCase()}</P>
      <H1 {...dialogTitle} style={styles.title}>
        {t(title)}
      </H1>
      {content}
    </ModalContainer>
  );
  const cancel = { label: t("translation:CANCEL"), altStyle: true, callback: () => onAnswer() };
  const form = reference && (
    <>
      <P style={[styles.reference, { borderColor: theme.neutral_medium }]}>{reference}</P>
      <ManualForm onValidate={(ssid, password) => onAnswer({ ssid, password })} />
    </>
  );
  if (!networks) {
    return card(
      "WIFI_WAITING_SCAN_RESPONSE",
      <>
        <View style={styles.loader}>
          <AnimationPlayer source={wifiAnimation} />
        </View>
        {isLate && form}
      </>,
      [cancel],
    );
  }
  if (networks.length === 0) {
    return card(
      "WIFI_NO_NETWORKS_RETRY_TITLE",
      <>
        <P>{t("WIFI_NO_NETWORK_FOUND")}</P>
        {form}
      </>,
      [{ label: t("translation:OK"), callback: () => onAnswer() }],
    );
  }
  const answers = networks.map((network) => ({ label: network.ssid, value: network.ssid }));
  return card(
    "WIFI_CHOOSE_NETWORK_POPUP_TITLE",
    <>
      <P>{introduction}</P>
      <ScrollView style={styles.choices}>
        <Answers
          datas={{ answers }}
          initialIndex={answers.findIndex(({ value }) => value === selected)}
          onAnswerSelect={setSsid}
        />
      </ScrollView>
    </>,
    [{ label: t("translation:VALIDATE"), callback: choose }, cancel],
  );
}

const styles = StyleSheet.create({
  title: { marginBottom: space.s },
  // Only as wide as its text, so that it doesn't look like the text fields below.
  reference: {
    alignSelf: "flex-start",
    marginVertical: space.l,
    paddingHorizontal: space.m,
    borderWidth: 1,
    borderRadius: 8,
  },
  loader: { height: 160, marginVertical: space.l },
  choices: { maxHeight: 260, marginTop: space.xl },
});
