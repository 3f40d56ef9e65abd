import { getLostPlans } from "@/capabilities/scheduling";
import { store } from "@/cloud/store";
import { getCity } from "@/store/selectors";
import { readyAccount } from "./readyAccount";

/** The phone on which a city is deleted, or a plan saved, has this long to end that, in ms. */
const HEAD_START = 60_000;
const LONGEST_PAUSE = 24 * 60 * HEAD_START;

/**
 * A city may be deleted while plans follow its sun, or be saved for it: they move to the home's present one. That is
 * done at once when the home gets known or the network returns, and later when another phone seems to have left it.
 */
export function watchLostPlans(): () => void {
  let last: readonly unknown[] = [];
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
    const now = [account, state.objects.loaded];
    if (now.every((part, at) => part === last[at])) return;
    const isNew = account !== last[0];
    last = now;
    if (account !== undefined) lookIn(isNew ? 0 : pause);
  });
  return () => {
    unsubscribe();
    clearTimeout(timer);
  };
}
