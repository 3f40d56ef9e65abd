import { useCallback, useEffect, useEffectEvent, useRef, useState } from "react";
import {
  heard,
  isReadable,
  learningGate,
  useBleWizard,
  useBoardTask,
  useGateOrders,
} from "@/capabilities/boards/pages";
import { pause } from "@/timing";

export type MotorId = "M1" | "M2";
type Page = "intro" | "testM1" | "testM2" | "testComplete";
export type TestStep =
  /** The leaf stands still until the user presses the button that opens it. */
  | "ready"
  /** The board hasn't taken the order yet. Once it has, the user is asked what the leaf does. */
  | "waiting"
  /** An open leaf is closed first, because it couldn't show that it opens. */
  | "closing"
  | "question"
  | "autoFix"
  | "again"
  | "error";

interface MotorTest {
  step: TestStep;
  /** How often the user has said that the leaf didn't open. */
  refusals: number;
  /** The user has stopped the leaf while it opened, and may not know yet whether it does. */
  isStopped: boolean;
}

const untested: MotorTest = { step: "ready", refusals: 0, isStopped: false };

/** A motor whose direction has just been reversed needs this long, in ms, before it takes an order. */
const AFTER_FLIP = 2000;

const settings = {
  M1: { drive: "MOTOR_1_DRIVE", flip: "MOTOR_1_FLIP", page: "testM1" },
  M2: { drive: "MOTOR_2_DRIVE", flip: "MOTOR_2_FLIP", page: "testM2" },
} as const;

/** A test that was interrupted can be started again. */
const offerAgain = (test: MotorTest): MotorTest =>
  test.step === "error" ? test : { ...test, step: "ready" };

/**
 * Opens one leaf after the other, and asks whether it did. If it didn't, its motor's direction is reversed once. A
 * sliding gate has only one motor. Calls `onLearnt` if the gate has learnt its way while the app was closed: it needs
 * no test then.
 */
export function useMotorTest(isSliding: boolean, onLearnt: () => void) {
  const { resumeItemId, gate, read, write, refreshBoardModel, enabledDeviceBluetooth } = useBleWizard();
  const { run, isSilent, retry } = useBoardTask();
  const [page, setPage] = useState<Page>("intro");
  const [isBlePaired, setBlePaired] = useState(false);
  const [hasOneLeaf, setOneLeaf] = useState(false);
  const [tests, setTests] = useState({ M1: untested, M2: untested });
  /** The newest action. The result of an earlier or interrupted one no longer changes a test. */
  const newestAction = useRef<object>(undefined);
  const begin = () => {
    const mine = {};
    newestAction.current = mine;
    return () => newestAction.current === mine;
  };
  /** Whether the whole gate stood open before the test. The board can no longer tell once the first leaf has moved. */
  const wasOpen = useRef(false);
  const standsOpen = (motor: MotorId, gate: string) => {
    const isOpen = /^open$/i.test(gate);
    // During the second leaf's test, this may only mean that the first leaf has moved.
    const isPartWay = /^(half-open|middle_.*)$/i.test(gate);
    if (motor === "M1") wasOpen.current = isOpen || (isPartWay && wasOpen.current);
    return isOpen || (motor === "M1" ? isPartWay : wasOpen.current);
  };
  const offerOrders = () => {
    newestAction.current = undefined;
    setTests(({ M1, M2 }) => ({ M1: offerAgain(M1), M2: offerAgain(M2) }));
  };
  const orders = useGateOrders(offerOrders);

  const change = (motor: MotorId, test: Partial<MotorTest>) =>
    setTests((all) => ({ ...all, [motor]: { ...all[motor], ...test } }));
  const open = async (motor: MotorId, answering: TestStep) => {
    const isCurrent = begin();
    change(motor, { step: "waiting", isStopped: false });
    const isTaken = await orders.showOpening(
      settings[motor].drive,
      (gate) => standsOpen(motor, gate),
      () => change(motor, { step: "closing" }),
    );
    if (isCurrent()) change(motor, { step: isTaken ? answering : "ready" });
  };

  const hasLearntAlone = useEffectEvent(async () => {
    if (!(await learningGate.is(resumeItemId)) || (await gate.findLearning())) return false;
    const fault = await heard(read("BOARD_ERROR"));
    return isReadable(fault) && Number(fault) === 0;
  });
  const tellLearnt = useEffectEvent(onLearnt);
  /** Only an installation has a `resumeItemId`. A resumed installation gets it after this page's first render. */
  const isInstalled = useEffectEvent(() => resumeItemId === null);
  const greetBoard = useCallback(async () => {
    // If the wizard was opened from the gate's card, Bluetooth may still be off or not allowed.
    await enabledDeviceBluetooth();
    await run(async () => {
      if (!isReadable(await read("BOARD_STATUS"))) throw new Error("No status");
      const isTestNeeded = !(await hasLearntAlone());
      // The board of an installed gate knows how many leaves it has.
      if (isInstalled()) setOneLeaf(Number(await heard(read("GATE_TYPE"))) === 1);
      setBlePaired(true);
      await refreshBoardModel();
      if (!isTestNeeded) tellLearnt();
    });
  }, [run, read, refreshBoardModel, enabledDeviceBluetooth]);
  useEffect(() => {
    greetBoard();
  }, [greetBoard]);

  const test = (motor: MotorId) => {
    setPage(settings[motor].page);
    open(motor, tests[motor].refusals === 0 ? "question" : "again");
  };

  const confirm = (motor: MotorId) => {
    if (motor === "M2") {
      recordLeaves("0");
      return;
    }
    // Resets the first leaf's test: a gate that can't learn its way comes back to it.
    change(motor, untested);
    if (isSliding || hasOneLeaf) setPage("testComplete");
    else test("M2");
  };

  /** GATE_TYPE: 0 for two leaves, 1 for one. */
  const recordLeaves = (gateType: "0" | "1") => {
    change("M2", { refusals: 0, step: "waiting" });
    return run(async () => {
      await write("GATE_TYPE", gateType);
      setPage("testComplete");
    });
  };

  const refuse = async (motor: MotorId) => {
    const refusals = tests[motor].refusals + 1;
    change(motor, { refusals, step: refusals < 2 ? "autoFix" : "error" });
    const isCurrent = begin();
    // The leaf may be closing, and the user is about to look at its wiring.
    await orders.stop();
    if (refusals < 2 && (await run(reverse(motor))) && isCurrent()) open(motor, "again");
  };

  const reverse = (motor: MotorId) => {
    const { flip } = settings[motor];
    // A second attempt, after a lost link, must not turn the motor back.
    let direction: string | undefined;
    return async () => {
      // Another phone may have started the self-learning. The next order is then refused, and the page says why.
      if (await gate.findLearning()) return;
      direction ??= Number(await heard(read(flip))) === 1 ? "0" : "1";
      await write(flip, direction);
      await pause(AFTER_FLIP);
    };
  };

  const startOver = (motor: MotorId) => {
    change(motor, untested);
    setPage("intro");
  };

  return {
    page,
    tests,
    orders,
    isBlePaired,
    isSilent,
    /** Repeats what the board didn't answer, but moves no leaf without another press. */
    retry: async () => {
      if (await retry()) offerOrders();
    },
    test,
    confirm,
    refuse,
    confirmSingleLeaf: () => recordLeaves("1"),
    startOver,
    stop(motor: MotorId) {
      orders.stop();
      const { step } = tests[motor];
      if (step === "question" || step === "again") change(motor, { isStopped: true });
      else offerOrders();
    },
    rewind: useCallback(() => setPage("intro"), []),
  };
}
