import { useCallback, useEffect, useState } from "react";
import { succeeded } from "@/cloud/results";
import { findEntry } from "@/config/findEntry";
import { useObject } from "@/device/useObject";
import type { RecordId } from "@/records/types";
import type { BoardSettings } from "../tables/types";
import type { BleWizard } from "../wizard/BleWizardContext";
import { eraseRemotes, readMotorSettings, writeSettings } from "./motorSettings";

/** Until the board has answered for the first time. */
const unread: Record<string, string> = {};

/**
 * A gate motor as its settings see it: the device, and the parameters of its board. They are written to the board
 * itself while a Bluetooth context is given, else sent through the cloud.
 */
export function useMotorObject(itemId: RecordId | null | undefined, bleWizard?: BleWizard) {
  const uObject = useObject(itemId ?? -1);
  const { execute, updateMaintenance, statuses } = uObject;
  const [table, setBoardConfig] = useState<BoardSettings>();
  const [statusesFromBle, setStatusesFromBle] = useState(unread);
  const [deviceRef, setDeviceRef] = useState("QVN-4381XX");

  const readMotorCharacteristcs = useCallback(
    async (board: Pick<BleWizard, "read">) => {
      const values = await readMotorSettings(board, table ?? {});
      setStatusesFromBle(values);
      return values;
    },
    [table],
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
    return execute("CONF", { mArgs: [{ name: "setup", value: setup }] });
  };

  const listRemote = async (board?: BleWizard, address?: string) => {
    if (!board || !address) {
      changeParameter("remote_list");
      return [];
    }
    const id = statuses?.bluetooth_mac;
    if (id && deviceRef) board.setCurrentPeripheral({ id: String(id), name: deviceRef });
    await board.connectDevice();
    return board.read("REMOTE_LIST");
  };

  return {
    ...uObject,
    changeParameter,
    changeMultipleParameters,
    listRemote,
    /** Rejects when a remote control is left. */
    async deleteRemotes(board?: BleWizard, address?: string) {
      if (!board || !address) return [];
      if (!(await board.connectDevice(address, true))) throw new Error("The board is out of reach");
      await eraseRemotes(board);
      return [];
    },
    async addRemote(board?: BleWizard, address?: string) {
      if (board && address) await board.write("REMOTE_ADD", "1", true).catch(() => undefined);
      else changeParameter("remote_add", "1");
      return [];
    },
    autolearnStart: () => {
      changeParameter("autolearn", "1");
    },
    mqtt: (name: string, value: string | number) => {
      changeParameter(name, value);
    },
    async updateWifi(kind: string, value: string) {
      if (kind !== "password") return;
      await changeParameter("wifi_password", value);
      changeParameter("wifi_connect", "1");
    },
    /** What the settings of this board are called; they are read from then on. */
    setBoardConfig,
    deviceRef,
    setDeviceRef,
    readMotorCharacteristcs,
    statusesFromBle,
    hasBeenRead: statusesFromBle !== unread,
    /** Gives whether the cloud has taken it: the reminder stays until then. */
    async maintenanceReset() {
      const isTaken = succeeded(await execute("MAINT_RESET"));
      if (isTaken) updateMaintenance(false);
      return isTaken;
    },
  };
}
