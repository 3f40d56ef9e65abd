import { getLostPlans } from "@/capabilities/scheduling";
import { store } from "@/cloud/store";
import { getCity } from "@/store/selectors";
import { readyAccount } from "./readyAccount";

/** The phone that deletes a city, or saves a plan, has this time to finish first, in ms. */
const HEAD_START = 60_000;
const LONGEST_PAUSE = 24 * 60 * HEAD_START;

/**
 * Moves plans whose city is gone to the home's present city: a city may be deleted while plans follow its sun, or are
 * being saved for it. Looks at once when the home gets known or the network returns. Otherwise waits first, because
 * another phone may be moving the plans already.
 */
export function watchLostPlans(): () => void {
  let previous: readonly unknown[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;
  let pause = HEAD_START;

  const look = async () => {
    const state = store.getState();
    if (readyAccount(state) === undefined || !getCity(state) || !getLostPlans(state).length) return;
    const { moveLostPlans } = await import("./tables/rare");
    const isDone = await moveLostPlans();
    pause = isDone ? HEAD_START : Math.min(2 * pause, LONGEST_PAUSE);
    if (!isDone) lookIn(pause);
  };
  const lookIn = (delay: number) => {
    clearTimeout(timer);
    timer = setTimeout(() => look().catch(() => lookIn(pause)), delay);
  };

  const unsubscribe = store.subscribe(() => {
    const state = store.getState();
    const account = readyAccount(state);
    const current = [account, state.objects.loaded];
    if (current.every((part, at) => part === previous[at])) return;
    const isNew = account !== previous[0];
    previous = current;
    if (account !== undefined) lookIn(isNew ? 0 : pause);
  });
  return () => {
    unsubscribe();
    clearTimeout(timer);
  };
}
