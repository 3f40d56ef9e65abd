import type { HomeRecord } from "../world/records";
import type { Device } from "./device";

const STEP = 500;
const positions = new WeakMap<HomeRecord, number>();

interface Journey {
  /** 0 to 100. */
  to: number;
  /** Milliseconds from one end to the other. */
  fullTravel: number;
  onStep?: (position: number) => void;
  onArrival: () => void;
}

export function positionOf(device: Device, atFirst: number): number {
  return positions.get(device.record) ?? atFirst;
}

/** Moves a leaf or a curtain from where it stands; `device.halt()` leaves it half-way. */
export function travel(device: Device, from: number, journey: Journey): void {
  positions.set(device.record, from);
  const left = journey.to - from;
  const stepSize = (STEP / journey.fullTravel) * 100;
  if (Math.abs(left) <= stepSize) {
    device.move((Math.abs(left) / 100) * journey.fullTravel, () => {
      positions.set(device.record, journey.to);
      journey.onArrival();
    });
    return;
  }
  device.move(STEP, () => {
    const position = from + Math.sign(left) * stepSize;
    positions.set(device.record, position);
    journey.onStep?.(Math.round(position));
    travel(device, position, journey);
  });
}
