import { useCallback, useEffect, useRef, useState } from "react";
import { ANY_GATE_KIT } from "@/capabilities/boards";
import { isReadable, useBleWizard } from "@/capabilities/boards/pages";
import type { StatusDictionary } from "@/records/types";
import { faultOf, readStatus } from "./learningReport";

const POLL = 1000;
/** Polls without an answer after which the board counts as lost, or that tell of no run after which it has ended. */
const PATIENCE = 4;

export interface LearningFailure {
  errorId: number | string | undefined;
  isSliding: boolean;
  /** The last phase that the board reported. */
  alPhase: string;
}

interface Watch {
  timer?: ReturnType<typeof setInterval>;
  /** The board has been told to learn. */
  hasBegun?: boolean;
}

interface AutoLearnOptions {
  statuses: StatusDictionary | undefined;
  onLearnt: () => void;
  onFailed: (failure: LearningFailure) => void;
}

/**
 * Has the board learn its gate, and watches it by its status until it reports an end. The board works on alone: a
 * lost link ends nothing, and whoever connects again sees how far it has come.
 */
export function useAutoLearn({ statuses, onLearnt, onFailed }: AutoLearnOptions) {
  const { read, write, connectDevice, setCurrentPeripheral } = useBleWizard();
  const [isRunning, setRunning] = useState(false);
  const [isSilent, setSilent] = useState(false);
  const [phase, setPhase] = useState("0");
  const [motorCount, setMotorCount] = useState(1);
  /** Stands for one watch: what still comes in after its end is not heard. */
  const watch = useRef<Watch>(undefined);
  const latest = useRef({ phase, onLearnt, onFailed });
  latest.current = { phase, onLearnt, onFailed };

  const endWatch = useCallback(() => {
    clearInterval(watch.current?.timer);
    watch.current = undefined;
  }, []);
  useEffect(() => endWatch, [endWatch]);

  const tellFailure = async () => {
    const telling: Watch = { hasBegun: true };
    watch.current = telling;
    const alPhase = latest.current.phase;
    const errorId = faultOf(await read("BOARD_ERROR"), await read("HISTORY_ERRORS"));
    const isSliding = Number(await read("GATE_TYPE")) === 2;
    if (watch.current !== telling) return;
    endWatch();
    setRunning(false);
    setPhase("0");
    latest.current.onFailed({ errorId, isSliding, alPhase });
  };

  const startWatch = () => {
    endWatch();
    const current: Watch = { hasBegun: true };
    let unanswered = 0;
    let hasReported = false;
    let idle = 0;
    const check = async () => {
      // Without connecting: a board out of reach would be searched for again with each poll.
      const status = await read("BOARD_STATUS", true);
      if (watch.current !== current) return;
      unanswered = isReadable(status) ? 0 : unanswered + 1;
      setSilent(unanswered >= PATIENCE);
      let report = readStatus(status);
      hasReported ||= report !== undefined;
      idle = hasReported && !report && !unanswered ? idle + 1 : 0;
      // The run ended while the phone was out of reach.
      if (idle >= PATIENCE) report = Number(await read("BOARD_ERROR", true)) === 0 ? "learnt" : "failed";
      if (typeof report === "object") setPhase(report.phase);
      if (typeof report !== "string" || watch.current !== current) return;
      endWatch();
      if (report === "learnt") latest.current.onLearnt();
      else await tellFailure();
    };
    current.timer = setInterval(check, POLL);
    watch.current = current;
  };

  const start = async () => {
    const attempt: Watch = {};
    watch.current = attempt;
    const isWanted = () => watch.current === attempt;
    setRunning(true);
    setSilent(false);
    const address = statuses?.bluetooth_mac;
    if (address) setCurrentPeripheral({ id: String(address), name: ANY_GATE_KIT });
    try {
      if (!(await connectDevice(undefined, true))) throw new Error("The board is out of reach");
      await read("BOARD_MODEL");
      await read("BOARD_STATUS");
      if ((await read("GATE_TYPE")) === "0") setMotorCount(2);
      if (!isWanted()) return;
      attempt.hasBegun = true;
      await write("AUTO_LEARNING", "1", true);
      if (isWanted()) startWatch();
    } catch {
      if (!isWanted()) return;
      setRunning(false);
      setSilent(true);
    }
  };

  /** A run that the board was told of ends when the board says so. */
  const stop = async () => {
    if (watch.current?.hasBegun) {
      await write("STOP", "1", true).catch(() => setSilent(true));
      return;
    }
    endWatch();
    setRunning(false);
  };

  return {
    isRunning,
    isSilent,
    phase,
    motorCount,
    start,
    stop,
    endWatch,
    /** Goes on with the run under way, or starts the one that could not be started. */
    reconnect: async () => {
      if (!isRunning) return start();
      if (await connectDevice(undefined, true)) setSilent(false);
    },
  };
}
