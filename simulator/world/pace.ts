/** How long a home takes for things, in ms. */
export interface Pace {
  /** From the order of one member of a group to that of the next. */
  nextMember: number;
  /** A device tells its old state once more this long before it obeys; 0 if it doesn't. */
  repetition: number;
  /** From one end to the other, for a shutter and for a blind with slats. */
  shutter: number;
  blind: number;
  /** Where an open blind rests, in %. */
  rest: number;
  /** From dark to full light. */
  fade: number;
  /** From the cloud's answer until a deleted record has gone, and until a new task is there. */
  deletion: number;
  newTask: number;
  /** Until the cloud has heard of a payment, has a film of the door, and its message has reached the phones. */
  payment: number;
  film: number;
  message: number;
}

export const paces = {
  /** As most tests want it. */
  quick: {
    nextMember: 0,
    repetition: 0,
    shutter: 10_000,
    blind: 25_000,
    rest: 1,
    fade: 0,
    deletion: 0,
    newTask: 0,
    payment: 0,
    film: 0,
    message: 0,
  },
  /** As slow as devices, lines and clouds may be without any fault. */
  real: {
    nextMember: 2000,
    repetition: 300,
    shutter: 30_000,
    blind: 70_000,
    rest: 3,
    fade: 4000,
    deletion: 8000,
    newTask: 15_000,
    payment: 20_000,
    film: 25_000,
    message: 15_000,
  },
} satisfies Record<string, Pace>;
