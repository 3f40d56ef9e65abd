import { driveGate } from "@/device/gates/driveGate";
import { type GateOrder, isObeying } from "@/device/gates/gateStates";
import { useGateOrder } from "@/device/gates/useGateOrder";
import type { ObjectView } from "@/device/useObject";
import { isMoving } from "@/records/isMoving";
import { iamDemo, mockAction } from "./demoGate";
import { isRaised } from "./gateRules";

/** Sends a command to the gate, or plays it on a demonstration gate. Resolves to whether the gate obeys. */
async function send(uObject: ObjectView, action: GateOrder | "STOP"): Promise<boolean> {
  if (!isRaised(uObject.statuses?.isDemo)) return driveGate(uObject.itemId, action);
  iamDemo();
  mockAction(action, uObject);
  return true;
}

/** A gate as its card drives it. */
export function useDrivenGate(uObject: ObjectView) {
  const { status: told } = uObject.statuses ?? {};
  const status = told === undefined ? undefined : String(told);
  const { order, give, giveUp } = useGateOrder(status, (action) => send(uObject, action));
  const stop = () => {
    send(uObject, "STOP");
    giveUp();
  };
  // An order on its way can be stopped before the gate reports that it moves: the report may be late.
  const isAboutToMove = order !== undefined && !isObeying(order, status);
  const isUnderWay = uObject.connected === true && (isAboutToMove || isMoving(status));
  return { status, order, give, stop, isUnderWay };
}

export type DrivenGate = ReturnType<typeof useDrivenGate>;
