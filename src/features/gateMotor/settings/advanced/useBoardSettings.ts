import { useEffect, useRef, useState } from "react";
import { useBleWizard, useMotorObject } from "@/capabilities/boards/pages";
import { findEntry } from "@/config/findEntry";
import type { RecordId } from "@/records/types";
import { boardModelOf, motorConfig } from "../motorConfig";

/**
 * What became of a wish: the board has it, has kept another value, or doesn't answer; or the user has wished for
 * something else meanwhile.
 */
export type Outcome = "taken" | "refused" | "unanswered" | "outdated";

interface Wish {
  value: string;
}

/** The settings of a gate's board by their names, as texts. What the user wishes shows until the board has answered. */
export function useBoardSettings(itemId: RecordId) {
  const uBle = useBleWizard();
  const motor = useMotorObject(itemId, uBle);
  const { statuses = {}, statusesFromBle, hasBeenRead, setBoardConfig } = motor;
  const { changeMultipleParameters, readMotorCharacteristcs } = motor;
  const model = boardModelOf(statuses, uBle.deviceBoardModel);
  const table = findEntry(motorConfig, model) ?? {};
  useEffect(() => setBoardConfig(table), [table, setBoardConfig]);

  const [wishes, setWishes] = useState<Record<string, Wish | undefined>>({});
  const newest = useRef(wishes);
  /** The board takes one wish after the other. */
  const turn = useRef<Promise<unknown>>(Promise.resolve());

  const wish = (setting: string, next?: Wish) => {
    newest.current = { ...newest.current, [setting]: next };
    setWishes(newest.current);
  };
  const cloudName = (setting: string) => findEntry(table, setting)?.mqtt_name ?? "";
  const told = (setting: string) => statusesFromBle[cloudName(setting)];

  const write = async (values: Record<string, string | number>) => {
    // Silent: the page itself tells of a lost board.
    if (!(await uBle.connectDevice(undefined, true))) throw new Error("The board is out of reach");
    return changeMultipleParameters(values, uBle);
  };

  const change = async (setting: string, value: string | number): Promise<Outcome> => {
    const mine = { value: String(value) };
    wish(setting, mine);
    const isNewest = () => newest.current[setting] === mine;
    const attempt = turn.current.then(async () => {
      if (!isNewest()) return {};
      await write({ [setting]: mine.value });
      return readMotorCharacteristcs(uBle);
    });
    const answer = attempt.catch((): Record<string, string> => ({}));
    turn.current = answer;
    const kept = (await answer)[cloudName(setting)];
    if (!isNewest()) return "outdated";
    wish(setting);
    if (kept === undefined) return "unanswered";
    return kept === mine.value ? "taken" : "refused";
  };

  return {
    uBle,
    statuses,
    execute: motor.execute,
    model,
    hasBeenRead,
    isReadable: Object.keys(statusesFromBle).length > 0,
    readAgain: () => readMotorCharacteristcs(uBle),
    /** What the board itself says. */
    told,
    shown: (setting: string) => wishes[setting]?.value ?? (told(setting) || statuses[cloudName(setting)]),
    /** In the order in which they are offered. */
    choicesOf: (setting: string) => (findEntry(table, setting)?.values ?? []).map(Number),
    change,
    /** Writes settings that only count together. Rejects when the board doesn't take one. */
    async changeTogether(values: Record<string, number>) {
      const results = await write(values);
      // The context answers with a text where nothing can be written.
      const refusal = results.find((result) => typeof result === "string");
      if (refusal) throw new Error(refusal);
    },
  };
}

export type BoardSettingsView = ReturnType<typeof useBoardSettings>;
