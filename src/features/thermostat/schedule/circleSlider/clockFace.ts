import { DAY_LENGTH } from "../../week/dayRanges";

/** A day is a full turn: angles are radians since midnight. The functions are worklets, because gestures call them. */

export const PI = Math.PI;
export const TAU = 2 * PI;

/** A finger hits a knob up to this distance from its middle, in px. */
const REACH = 20;

export interface Point {
  x: number;
  y: number;
}

export function containedInSquare(point: Point, center: Point, side: number): boolean {
  "worklet";
  return Math.abs(point.x - center.x) <= side / 2 && Math.abs(point.y - center.y) <= side / 2;
}

export function inSquare(point: Point, other: Point): boolean {
  "worklet";
  return containedInSquare(point, other, 2 * REACH);
}

/** Returns the same angle as a number above 0, at most a full turn. */
export function normalize(angle: number): number {
  "worklet";
  const rest = angle % TAU;
  return rest > 0 ? rest : rest + TAU;
}

/** How far it is from `start` forward to `end`, across midnight if `end` comes first. */
export function absoluteDuration(start: number, end: number): number {
  "worklet";
  return start <= end ? end - start : end + (TAU - start);
}

export function radToMinutes(angle: number): number {
  "worklet";
  return (DAY_LENGTH * angle) / TAU;
}

/** "12:05" */
export function formatDuration(minutes: number): string {
  "worklet";
  const whole = Math.round(minutes);
  return `${String(Math.floor(whole / 60)).padStart(2, "0")}:${String(whole % 60).padStart(2, "0")}`;
}

/** "12 hr 5 min" */
export function formatDuration2(minutes: number): string {
  "worklet";
  const whole = Math.round(minutes);
  return `${Math.floor(whole / 60)} hr ${whole % 60} min`;
}

/** The path command for an arc of a circle to a point. */
export function arc({ x, y }: Point, radius: number, isLarge = false, isForward = false): string {
  "worklet";
  return `A ${radius} ${radius} 0 ${isLarge ? 1 : 0} ${isForward ? 1 : 0} ${x} ${y}`;
}

/** The point of a ring at an angle. Midnight is at the top, and time runs clockwise. */
export function pointAt(angle: number, center: Point, radius: number): Point {
  "worklet";
  return { x: center.x + radius * Math.sin(angle), y: center.y - radius * Math.cos(angle) };
}

export function angleAt({ x, y }: Point, center: Point): number {
  "worklet";
  return normalize(Math.atan2(x - center.x, center.y - y));
}
