import { inTurn } from "@/timing";
import { deleteKey, getKey, setKey } from "../credentials";
import type { Aim } from "./types";

type KeptAims = Record<string, Aim>;

const entryOf = (accountId: number) => `aims_${accountId}`;

/** An account's aims that the cloud may not hold yet, by subject. */
export const getAims = async (accountId: number) =>
  (await getKey<KeptAims>(entryOf(accountId)).catch(() => null)) ?? {};

async function change(accountId: number, edit: (aims: KeptAims) => void) {
  const entry = entryOf(accountId);
  await inTurn(entry, async () => {
    const aims = await getAims(accountId);
    edit(aims);
    await (Object.keys(aims).length ? setKey(entry, aims) : deleteKey(entry));
  });
}

export const keepAim = (accountId: number, aim: Aim) =>
  change(accountId, (aims) => {
    aims[aim.subject] = aim;
  });

export const dropAim = (accountId: number, { subject }: Aim) =>
  change(accountId, (aims) => {
    delete aims[subject];
  });
