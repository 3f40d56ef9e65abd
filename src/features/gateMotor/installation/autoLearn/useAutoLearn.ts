import { useIsFocused } from "@react-navigation/native";
import { useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import { ANY_GATE_KIT } from "@/capabilities/boards";
import {
  faultOf,
  followOrder,
  isReadable,
  isVague,
  type LearningReport,
  readStatus,
  useBleWizard,
  useGateOrders,
} from "@/capabilities/boards/pages";
import { LEARNING_START } from "@/config/pace";
import { appPresence } from "@/platform/appPresence";
import type { StatusDictionary } from "@/records/types";

const POLL = 1000;
const POLLS_UNTIL_LOST = 4;
const patience = { toBegin: LEARNING_START / POLL, toEnd: 4 };

export interface LearningFailure {
  errorId: number | string | undefined;
  isSliding: boolean;
  /** The last phase that the board reported. */
  alPhase: string;
}

interface Watch {
  timer?: ReturnType<typeof setInterval>;
}

type Stage =
  /** The board is asked whether it is already learning. */
  | "looking"
  | "idle"
  | "starting"
  | "running"
  /** The page still shows for a moment, until the next one covers it. */
  | "over";

interface AutoLearnOptions {
  statuses: StatusDictionary | undefined;
  onLearnt: () => void;
  onFailed: (failure: LearningFailure) => void;
}

/**
 * Makes the board learn its gate, and follows the board's status until it reports an end. Neither a lost link nor a
 * visitor's ring ends the run: the board goes on by itself, and whoever opens the page again sees how far it has come.
 */
export function useAutoLearn({ statuses, onLearnt, onFailed }: AutoLearnOptions) {
  const { read, gate, connectDevice, setCurrentPeripheral } = useBleWizard();
  const isFocused = useIsFocused();
  const [stage, setStage] = useState<Stage>("looking");
  const [isSilent, setSilent] = useState(false);
  const [phase, setPhase] = useState("0");
  /** GATE_TYPE: 0 for two leaves, 1 for one, 2 for a sliding gate. */
  const [gateType, setGateType] = useState<string>();
  /** The current attempt to start, or the current watch. Answers to an earlier one are ignored. */
  const watch = useRef<Watch>(undefined);
  const run = useRef(followOrder(patience));
  /** The page has found the run under way, and not started it. */
  const isFoundRun = useRef(false);
  const latest = useRef({ phase, onLearnt, onFailed });
  latest.current = { phase, onLearnt, onFailed };

  const endWatch = useCallback(() => {
    clearInterval(watch.current?.timer);
    watch.current = undefined;
  }, []);

  const endStart = () => setStage((now) => (now === "starting" ? "idle" : now));
  const orders = useGateOrders(endStart);

  const tellFailure = async () => {
    const telling: Watch = {};
    watch.current = telling;
    const alPhase = latest.current.phase;
    const errorId = faultOf(await read("BOARD_ERROR"), await read("HISTORY_ERRORS"));
    const isSliding = Number(await read("GATE_TYPE")) === 2;
    if (watch.current !== telling) return;
    endWatch();
    setStage("over");
    latest.current.onFailed({ errorId, isSliding, alPhase });
  };

  const startWatch = () => {
    endWatch();
    const current: Watch = {};
    let unanswered = 0;
    const check = async () => {
      // Without connecting, because the poll would otherwise wait for a board that is out of reach.
      const status = await read("BOARD_STATUS", true);
      if (watch.current !== current) return;
      unanswered = isReadable(status) ? 0 : unanswered + 1;
      const isLost = unanswered >= POLLS_UNTIL_LOST;
      // It is safe to call this with each poll: all callers share the attempt under way.
      if (isLost) connectDevice(undefined, true);
      if (isLost) run.current.miss();
      const report = readStatus(status);
      // A board that is found again stays "silent" until it reports a run, because its run may be over.
      setSilent((wasSilent) => isLost || (wasSilent && !report));
      if (unanswered) return;
      if (typeof report === "object" && report.phase) setPhase(report.phase);
      // Somebody may only have moved the gate by remote control: a board at rest goes on using such a word.
      if (isFoundRun.current && isVague(status) && !(await gate.findLearning().catch(() => true))) {
        if (watch.current !== current) return;
        endWatch();
        return setStage("idle");
      }
      const verdict = await judge(report, status);
      if (!verdict || watch.current !== current) return;
      endWatch();
      gate.noteLearningEnded();
      if (verdict === "failed") return tellFailure();
      setStage("over");
      latest.current.onLearnt();
    };
    current.timer = setInterval(check, POLL);
    watch.current = current;
    setStage("running");
    // A run may fail within its first second.
    check();
  };

  /** Resolves to how the run has ended, or to `undefined` while it goes on. */
  const judge = async (report: LearningReport, status: string): Promise<"learnt" | "failed" | undefined> => {
    const isUnderWay = typeof report === "object";
    const state = run.current.hear(isUnderWay ? "underWay" : report && "ended", status);
    if (state === "neverBegun") {
      // The run would otherwise still begin, although the page says that it has failed.
      gate.stop();
      return "failed";
    }
    if (state === "ended" && !isUnderWay) return report;
    if (state !== "over") return undefined;
    const error = await read("BOARD_ERROR", true);
    // If the fault can't be read now, the next poll asks again.
    if (!isReadable(error)) return undefined;
    return Number(error) === 0 ? "learnt" : "failed";
  };

  /** Finds the run under way, whoever started it. If there is none, the page offers to start one. */
  const look = async () => {
    const isKnown = stage === "running";
    const attempt: Watch = {};
    endWatch();
    watch.current = attempt;
    if (!isKnown) {
      setStage("looking");
      setSilent(false);
      setPhase("0");
    }
    const address = statuses?.bluetooth_mac;
    if (address) setCurrentPeripheral({ id: String(address), name: ANY_GATE_KIT });
    const isReached = await orders.reconnect();
    const isFound = isReached ? await gate.findLearning().catch(() => undefined) : undefined;
    if (isReached && !isReadable(gateType)) setGateType(await read("GATE_TYPE"));
    if (watch.current !== attempt) return;
    setSilent((wasSilent) => isFound === undefined || (wasSilent && !isFound));
    if (!isKnown) {
      run.current = followOrder(patience);
      isFoundRun.current = true;
    }
    if (isFound) run.current.hear("underWay");
    else run.current.miss();
    if (isFound || isKnown) startWatch();
    else if (isFound === false) setStage("idle");
  };

  /** For the page's "try again". A run that is already watched only needs the link again. */
  const lookAgain = async () => {
    if (watch.current?.timer) await orders.reconnect();
    else await look();
  };

  const start = async () => {
    const attempt: Watch = {};
    watch.current = attempt;
    setStage("starting");
    const isStarted = await orders.move("AUTO_LEARNING", "1");
    if (watch.current !== attempt) return;
    run.current = followOrder({ ...patience, before: gate.lastStatus });
    isFoundRun.current = false;
    if (isStarted) startWatch();
    else endStart();
  };

  /** Tells the board to stop. A run that has begun is still watched until the board reports its end. */
  const stop = async () => {
    const isRunning = stage === "running";
    if (!isRunning) {
      endWatch();
      setStage("idle");
    }
    // Somebody else may have started the run: without the name of the order, `stop` would end only this app's orders.
    await orders.stop(isRunning ? "AUTO_LEARNING" : undefined);
    // The stop may have needed a new link, which the page has to take over.
    await orders.reconnect();
  };

  const comeBack = useEffectEvent(() => {
    if (stage !== "starting") look();
  });
  useEffect(() => {
    if (!isFocused) return;
    comeBack();
    const stopListening = appPresence.subscribe((state) => state === "active" && comeBack());
    return () => {
      stopListening();
      endWatch();
    };
  }, [isFocused, endWatch]);

  return {
    stage,
    isSilent,
    phase,
    gateType,
    start,
    stop,
    orders: { ...orders, reconnect: lookAgain },
  };
}
