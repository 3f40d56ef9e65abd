import type { BoardLink } from "../link/BoardLink";
import type { GateMotion, GateState, Stop } from "./GateMotion";
import { isLearning, isStill } from "./learningReport";

/** What makes a gate move, and what ends that. */
const stops = {
  MOTOR_1_DRIVE: { setting: "MOTOR_1_DRIVE", value: "stop" },
  MOTOR_2_DRIVE: { setting: "MOTOR_2_DRIVE", value: "stop" },
  AUTO_LEARNING: { setting: "STOP", value: "1" },
} as const;

export type Movement = keyof typeof stops;

/** The board learns its gate, and nothing else may move it meanwhile. */
export class GateIsLearning extends Error {}

/** The gate whose board a wizard is connected to. Only pages order it, by `useGateOrders`. */
export class WizardGate {
  constructor(
    private readonly link: BoardLink,
    private readonly motion: GateMotion,
  ) {}

  /**
   * Sends an order as long as it is wanted, which is asked at the last moment. Gives whether it was sent; rejects where
   * the board may not have taken it.
   */
  async move(movement: Movement, value: string, isWanted: () => boolean): Promise<boolean> {
    if (!(await this.link.connect(undefined, true))) throw new Error("The board is out of reach");
    if (movement !== "AUTO_LEARNING" && (await this.findLearning())) throw new GateIsLearning();
    const [order, stop] = await Promise.all([this.link.locate(movement), this.stopOf(movement)]);
    if (!order || !stop) throw new Error(`The board has no ${movement}`);
    const { board, service, characteristic } = order;
    return this.motion.order(board, { service, characteristic, value }, stop, isWanted);
  }

  /** Whether the board learns its gate, whoever has started that. It can be stopped then. */
  async findLearning(): Promise<boolean> {
    const isFound = isLearning(await this.link.read("BOARD_STATUS", true));
    const stop = isFound && (await this.stopOf("AUTO_LEARNING"));
    if (stop && this.link.identifier) this.motion.note(this.link.identifier, stop);
    return isFound;
  }

  /**
   * Stops whatever this app has moved. With a movement, that one is told to stop in any case. Gives true once the board
   * has taken it.
   */
  async stop(movement?: Movement): Promise<boolean> {
    const { identifier } = this.link;
    if (!identifier) return true;
    if (movement && !this.motion.isMoving(identifier)) {
      const stop = await this.stopOf(movement).catch(() => undefined);
      if (stop) this.motion.note(identifier, stop);
    }
    return this.motion.stop(identifier);
  }

  /** The board has said that its run is over. */
  rest(): void {
    if (this.link.identifier) this.motion.rest(this.link.identifier);
  }

  getState = (): GateState => this.motion.stateOf(this.link.identifier);
  subscribe = (observer: () => void) => this.motion.subscribe(observer);

  private async stopOf(movement: Movement): Promise<Stop | undefined> {
    const { setting, value } = stops[movement];
    const place = await this.link.locate(setting);
    if (!place) return undefined;
    const stop = { service: place.service, characteristic: place.characteristic, value };
    if (movement !== "AUTO_LEARNING") return stop;
    const status = await this.link.locate("BOARD_STATUS");
    return { ...stop, isForAll: true, report: status && { ...status, isStill } };
  }
}
