import { useEffect, useRef, useState } from "react";
import { pause } from "@/timing";
import type { BoardPeripheral } from "../link/boardTypes";
import { type BleWizard, useBleWizard } from "../wizard/BleWizardContext";
import { askAgain } from "./askAgain";

const INTERVAL = 500;
const PATIENCE = 40_000;
const MOST_ANSWERS = 80;
/** The first answers may still be about the attempt before. */
const OLD_ANSWERS = 10;
const refusals = ["auth_failed", "ssid_not_found", "failed"];

type JoinStage = "idle" | "joining" | "joined" | "failed";

interface JoinOptions {
  /** The board to write to, where the wizard hasn't found it itself. */
  board?: BoardPeripheral;
  /** The board's Bluetooth has done its part once the board is online. */
  closesBluetooth: boolean;
}

/** A board that can't be reached for a moment may still be joining. */
async function readStatus({ connectDevice, read }: BleWizard): Promise<string> {
  return (await connectDevice(undefined, true)) ? read("WIFI_STATUS", true) : "";
}

async function waitForVerdict(wizard: BleWizard, isWanted: () => boolean): Promise<boolean> {
  const end = performance.now() + PATIENCE;
  for (let answers = 1; answers <= MOST_ANSWERS && performance.now() < end && isWanted(); answers += 1) {
    const [status] = await Promise.all([readStatus(wizard), pause(INTERVAL)]);
    if (status === "connected" || status === "1") return true;
    if (refusals.includes(status) && answers >= OLD_ANSWERS) return false;
  }
  return false;
}

/** Gives the board a network, and follows it until it is online or has given up. */
export function useJoinWifi({ board, closesBluetooth }: JoinOptions) {
  const wizard = useBleWizard();
  const [stage, setStage] = useState<JoinStage>("idle");
  const attempt = useRef(0);

  useEffect(
    () => () => {
      attempt.current += 1;
    },
    [],
  );

  const join = async (ssid: string, password: string) => {
    attempt.current += 1;
    const mine = attempt.current;
    const isWanted = () => mine === attempt.current;
    setStage("joining");
    if (board) wizard.setCurrentPeripheral(board);
    const isTold = await askAgain(wizard, async () => {
      if (!isWanted()) return false;
      // Once it is online, the board may close its Bluetooth and say nothing more.
      await wizard.recordServerConnectingInfos();
      await wizard.write("WIFI_ssid", ssid);
      await wizard.write("WIFI_password", password);
      await wizard.write("WIFI_CONNECT", "1", true);
      return true;
    });
    const isJoined = Boolean(isTold) && (await waitForVerdict(wizard, isWanted));
    // The page tells of a lost board; that is no wrong password.
    const isLost = !isTold || (!isJoined && isWanted() && !(await wizard.connectDevice(undefined, true)));
    if (!isWanted()) return;
    if (isJoined && closesBluetooth) wizard.write("BLUETOOTH_ENABLE", "0").catch(() => undefined);
    if (isLost) setStage("idle");
    else setStage(isJoined ? "joined" : "failed");
  };

  return { stage, join, startOver: () => setStage("idle") };
}
