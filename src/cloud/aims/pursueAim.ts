import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { inTurn } from "@/timing";
import { watchSignOut } from "../session/signOuts";
import { dropAim, getAims, keepAim } from "./keptAims";
import type { Aim, AimKind } from "./types";

/** How long the cloud may take to carry out what it never answered, in ms. */
const LONGEST_DELAY = 600_000;

/** An aim that doesn't stand yet is taken up again after pauses that grow, in ms. */
const FIRST_PAUSE = 2000;

interface Pursuit<State> {
  kind: AimKind<State>;
  account: number;
  hasSignedOut: () => boolean;
}

const nextVisits = new Map<string, ReturnType<typeof setTimeout>>();

function isSame<State>({ isSame: compare }: AimKind<State>, held: State, state: State): boolean {
  return compare ? compare(held, state) : JSON.stringify(held) === JSON.stringify(state);
}

function findOthers<State>(kind: AimKind<State>, held: State, aim: Aim<State>): State | undefined {
  if (kind.findOthers) return kind.findOthers(held, aim);
  const own = [aim.before, aim.wanted, ...aim.late];
  return own.some((state) => isSame(kind, held, state)) ? undefined : held;
}

/** Each write counts as open until it is answered: the app may be closed before. */
async function write<State>({ kind, account, hasSignedOut }: Pursuit<State>, aim: Aim<State>, held: State) {
  await keepAim(account, { ...aim, openSince: Date.now() });
  const result = hasSignedOut() ? "unanswered" : await kind.write(aim, held);
  const { answer, reached } = typeof result === "string" ? { answer: result, reached: aim.wanted } : result;
  // What is missing where nobody can read it back is doubtful as well.
  const isDoubtful = answer === "unanswered" || (answer === "taken" && kind.isHidden);
  const written = isDoubtful ? { ...aim, openSince: Date.now() } : aim;
  await keepAim(account, written);
  return { answer, written, reached };
}

/** Whether the user was told how it has ended. */
const isTold = ({ before, wanted }: Aim) => JSON.stringify(before) === JSON.stringify(wanted);

/** All that an aim may have left, or still bring. */
const tracesOf = <State>(aim: Aim<State>) => [...aim.late, ...(isTold(aim) ? [] : [aim.before]), aim.wanted];

/** From now on, what there was before is wanted. */
const giveUp = <State>(aim: Aim<State>, reached: State): Aim<State> =>
  isTold(aim) ? aim : { ...aim, wanted: aim.before, late: [...aim.late, reached] };

/**
 * Brings the cloud from what it holds to what is wanted. Answers whether it stands, and nothing older can arrive any
 * more.
 */
async function settle<State>(pursuit: Pursuit<State>, aim: Aim<State>, held?: State): Promise<boolean> {
  const { kind, account, hasSignedOut } = pursuit;
  if (held === undefined || hasSignedOut()) return false;
  const others = findOthers(kind, held, aim);
  // What somebody else has saved since counts, and is kept from what may still arrive.
  const present: Aim<State> =
    others === undefined ? aim : { ...aim, before: others, wanted: others, late: tracesOf(aim) };
  const { openSince, wanted } = present;
  const isOpen = openSince !== undefined && Math.abs(Date.now() - openSince) < LONGEST_DELAY;
  // Whatever has arrived of it since, nobody sees.
  const isDoubtful = kind.isHidden === true && openSince !== undefined;
  let { late } = present;
  if (!isSame(kind, held, wanted) || isDoubtful) {
    const { answer, written, reached } = await write(pursuit, present, held);
    if (answer === "refused") await keepAim(account, giveUp(written, reached));
    if (answer !== "done") return false;
    // It arrives once: whoever wishes the same later means it.
    const arrived = late.findIndex((state) => isSame(kind, held, state));
    late = late.filter((_, at) => at !== arrived);
  }
  if (hasSignedOut()) return false;
  const isSettled = !isOpen || late.length === 0;
  // From now on, what there was before would be somebody else's wish.
  await (isSettled ? dropAim(account, aim) : keepAim(account, { ...present, before: wanted, late }));
  return isSettled;
}

/** Takes up an aim later, in its turn, until it has ended. */
function comeAgain<State>(pursuit: Pursuit<State>, subject: string, pause = FIRST_PAUSE) {
  const { account, hasSignedOut } = pursuit;
  const visit = async () => {
    if (hasSignedOut()) return;
    const aim = (await getAims(account))[subject] as Aim<State> | undefined;
    if (!aim || (await settle(pursuit, aim, await pursuit.kind.read(aim))) || hasSignedOut()) return;
    comeAgain(pursuit, subject, Math.min(2 * pause || FIRST_PAUSE, LONGEST_DELAY));
  };
  clearTimeout(nextVisits.get(subject));
  nextVisits.set(
    subject,
    setTimeout(() => inTurn(subject, visit), pause),
  );
}

/** Lets all aims rest until they are resumed: the user has signed out. */
export function restAims() {
  for (const visit of nextVisits.values()) clearTimeout(visit);
}

function presentAccount(): number {
  const { id, userId } = appState().user;
  return id ?? userId;
}

const subjectOf = ({ name }: { name: string }, device: RecordId) => `${name} ${device}`;

/**
 * Saves what takes several requests, or may arrive unseen. `want` says what the cloud shall hold in place of what it has
 * by then; nothing when there is nothing to save any more. Answers what the user is told: whether the cloud holds it, or
 * is sure to. What it answers stays true: the aim is pursued until the cloud holds that and nothing else can arrive,
 * also after the app was closed. Aims of one subject follow one another.
 */
export function pursueAim<State>(
  kind: AimKind<State>,
  device: RecordId,
  want: (held: State) => State | undefined,
  subject = subjectOf(kind, device),
): Promise<boolean> {
  const pursuit: Pursuit<State> = { kind, account: presentAccount(), hasSignedOut: watchSignOut() };
  const { account, hasSignedOut } = pursuit;

  return inTurn(subject, async () => {
    if (hasSignedOut()) return false;
    // A cloud that can't even be asked is left alone.
    const held = await kind.read({ subject, device });
    if (held === undefined || hasSignedOut()) return false;
    const earlier = (await getAims(account))[subject] as Aim<State> | undefined;
    const before = earlier ? (findOthers(kind, held, earlier) ?? earlier.wanted) : held;
    const wanted = want(before);
    if (wanted === undefined) return false;

    const late = earlier ? tracesOf(earlier) : [];
    const aim = { kind: kind.name, subject, device, before, wanted, late, openSince: earlier?.openSince };
    const { answer, written, reached } = await write(pursuit, aim, held);
    const isTaken = answer === "done" || answer === "taken";
    // An answer can be lost after the deed.
    const found = isTaken || hasSignedOut() ? undefined : await kind.read(aim);
    if (hasSignedOut()) return isTaken;
    const isSaved = isTaken || (found !== undefined && isSame(kind, found, wanted));
    const left = answer === "taken" ? [...late, before] : late;
    const told = isSaved ? { ...written, before: wanted, late: left } : giveUp(written, reached);
    if (answer === "done" && written.openSince === undefined) await dropAim(account, aim);
    else {
      await keepAim(account, told);
      // The user hears at once of a cloud that has fallen silent.
      if (!(await settle(pursuit, told, found))) comeAgain(pursuit, subject);
    }
    return isSaved;
  });
}

/** What the cloud holds once the aims that are on their way have been answered. */
export function readInTurn<State>(kind: AimKind<State>, device: RecordId): Promise<State | undefined> {
  const subject = subjectOf(kind, device);
  return inTurn(subject, () => kind.read({ subject, device }));
}

/** Takes up at once what an account was saving: the app was closed on it, or the network has returned. */
export async function resumeAims(accountId: number, kinds: readonly AimKind[]) {
  const hasSignedOut = watchSignOut();
  for (const aim of Object.values(await getAims(accountId))) {
    const kind = kinds.find(({ name }) => name === aim.kind);
    if (kind && getObjectById(appState(), aim.device)) {
      comeAgain({ kind, account: accountId, hasSignedOut }, aim.subject, 0);
    } else await dropAim(accountId, aim);
  }
}
