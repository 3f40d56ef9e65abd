import { useCallback, useEffect, useState } from "react";
import { executeAtOnce } from "@/cloud/commands/sendOnce";
import { findEntry } from "@/config/findEntry";
import { useObject } from "@/device/useObject";
import type { RecordId } from "@/records/types";
import { boardAddressOf } from "../record/boardAddress";
import { ANY_GATE_KIT } from "../record/boardModel";
import type { SettingName } from "../tables/devicesConfig";
import type { BoardSettings } from "../tables/types";
import type { BleWizard } from "../wizard/BleWizardContext";
import { eraseRemotes, readMotorSettings, readRemoteList, writeSettings } from "./motorSettings";

/** Stands for the settings until the board has answered for the first time. */
const unread: Record<string, string> = {};

/**
 * A gate motor's device, with the parameters of its board. Changes are written to the board over Bluetooth if
 * `bleWizard` is given, and sent through the cloud otherwise. `shownSettings`: what to read from a board that isn't a
 * gate motor's.
 */
export function useMotorObject(
  itemId: RecordId | null | undefined,
  bleWizard?: BleWizard,
  shownSettings?: readonly SettingName[],
) {
  const uObject = useObject(itemId ?? -1);
  const [table, setBoardConfig] = useState<BoardSettings>();
  const [statusesFromBle, setStatusesFromBle] = useState(unread);

  const readMotorCharacteristcs = useCallback(
    async (board: Pick<BleWizard, "read">) => {
      const values = await readMotorSettings(board, table ?? {}, shownSettings);
      // A setting that couldn't be read this time keeps its last value.
      setStatusesFromBle((before) => ({ ...before, ...values }));
      return values;
    },
    [table, shownSettings],
  );

  const read = bleWizard?.read;
  const isConnected = bleWizard?.isConnected ?? false;
  useEffect(() => {
    if (isConnected && read && table) readMotorCharacteristcs({ read });
  }, [isConnected, read, table, readMotorCharacteristcs]);

  const changeMultipleParameters = (values: Record<string, string | number>, board: BleWizard) =>
    writeSettings(board, table ?? {}, values);

  const changeParameter = async (name: string, value?: string | number) => {
    if (bleWizard && value !== undefined) {
      await changeMultipleParameters({ [name]: value }, bleWizard);
      return readMotorCharacteristcs(bleWizard);
    }
    const key = (table && findEntry(table, name)?.mqtt_name) || name;
    const setup = JSON.stringify({ [key]: value });
    return executeAtOnce(uObject.itemId, "CONF", { mArgs: [{ name: "setup", value: setup }] });
  };

  return {
    ...uObject,
    changeParameter,
    changeMultipleParameters,
    listRemote(board: BleWizard) {
      const id = boardAddressOf(uObject.statuses);
      if (id) board.setCurrentPeripheral({ id, name: ANY_GATE_KIT });
      return readRemoteList(board);
    },
    /** Has the connected board listen for a new remote control. */
    addRemote: (board: BleWizard) => board.write("REMOTE_ADD", "1", true),
    /** Rejects unless the board has forgotten every remote control. */
    async deleteRemotes(board: BleWizard, address?: string) {
      if (!(await board.connectDevice(address, true))) throw new Error("The board is out of reach");
      await eraseRemotes(board);
    },
    /** Chooses the table of this board's settings, which are then read. */
    setBoardConfig,
    readMotorCharacteristcs,
    statusesFromBle,
    hasBeenRead: statusesFromBle !== unread,
  };
}
