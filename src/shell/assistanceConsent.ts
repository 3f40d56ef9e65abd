import { Api } from "@/cloud/Api";
import { deleteKey, getKey, setKey } from "@/cloud/credentials";
import { beforeSignOut, watchSignOut, whenAccountEnds } from "@/cloud/session/signOuts";
import { userSetAssInProgress } from "@/store/actions";
import { appState, appStore } from "@/store/appStore";
import { getAccountId } from "@/store/selectors";
import { inTurn, orAfter } from "@/timing";

/** An access that was opened here: kept on the phone until the cloud has closed it. */
interface KeptAccess {
  account: number;
  /** It shall end, and the cloud may not know yet. */
  isOver: boolean;
}

const ENTRY = "assistance";
/** Neither a sign-out nor a notification waits longer for the cloud. */
const ENDING_PATIENCE = 3000;

const readAccess = () => getKey<KeptAccess>(ENTRY).catch(() => null);

const keepAccess = (isOver: boolean) =>
  inTurn(ENTRY, async () => {
    const id = getAccountId(appState());
    // A message may have started the app: then nobody has said yet whose account it is.
    const account = id < 0 ? ((await readAccess())?.account ?? id) : id;
    await setKey(ENTRY, { account, isOver });
  }).catch(() => undefined);

const forgetAccess = () => inTurn(ENTRY, () => deleteKey(ENTRY)).catch(() => undefined);

let dropFarewell = () => {};

function show(isOpen: boolean) {
  appStore().dispatch(userSetAssInProgress(isOpen));
  dropFarewell();
  if (isOpen) dropFarewell = beforeSignOut(endAssistance);
}
whenAccountEnds(() => dropFarewell());

/** The user may answer anew while an older answer is still on its way. */
let newest = {};
const underWay = new Set<Promise<boolean>>();

function send(consent: boolean): Promise<boolean> {
  const sending = Api.updateAssAccess(consent).finally(() => underWay.delete(sending));
  underWay.add(sending);
  return sending;
}

/** Answers false when the cloud didn't take the consent; what is shown is then what it was before. */
export async function sendAssistanceConsent(consent: boolean): Promise<boolean> {
  const before = appState().user.assInProgress;
  const hasSignedOut = watchSignOut();
  const own = {};
  newest = own;
  show(consent);
  await keepAccess(!consent);
  const latecomers = [...underWay];
  let wasTaken = await send(consent);
  if (latecomers.length > 0) {
    // The cloud may have heard them after this one.
    await Promise.all(latecomers);
    if (newest === own) wasTaken = !hasSignedOut() && (await send(consent));
  }
  if (newest !== own) return true;
  if (wasTaken && !consent) await forgetAccess();
  // Nobody is left to ask again.
  if (wasTaken || hasSignedOut()) return true;
  // The answer alone may be lost: what the user takes for closed must not stay open.
  if (consent && !before) await keepAccess(true);
  show(before);
  return false;
}

/** The customer service has done its work, or the user signs out: the access that was opened here ends. */
export async function endAssistance(): Promise<void> {
  const hasSignedOut = watchSignOut();
  const access = await readAccess();
  const account = getAccountId(appState());
  // Another account's access can only be ended by its own user, once he is back.
  const isOwn = account < 0 || access?.account === account;
  if (access && isOwn && !hasSignedOut()) await orAfter(ENDING_PATIENCE, sendAssistanceConsent(false));
}

/** After a restart, or without a network, the access has stayed open. */
export async function resumeAssistance(account: number): Promise<void> {
  const access = await readAccess();
  if (access?.account !== account) return;
  show(true);
  if (access.isOver) await sendAssistanceConsent(false);
}
