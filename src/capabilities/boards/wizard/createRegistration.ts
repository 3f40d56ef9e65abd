import type { RecordId } from "@/records/types";
import type { BoardLink } from "../link/BoardLink";
import { isReadable, recomposeName } from "../link/boardText";
import { createOnServer } from "../record/createOnServer";
import type { SettingName } from "../tables/devicesConfig";
import type { BleWizard, ConnectingInfos } from "./BleWizardContext";
import { passOver } from "./BoardSearch";
import type { WizardStateKeeper } from "./wizardState";

/** Asks the wizard's board for its identity, and creates its record on the account. */
export function createRegistration(link: BoardLink, state: WizardStateKeeper) {
  /** The record that this wizard has made for each board, by the board's id. */
  const made = new Map<string, RecordId>();

  /** Connects only once: a board out of reach would otherwise be sought again for each setting. */
  async function readAll<S extends SettingName>(...settings: S[]): Promise<Record<S, string>> {
    await link.connect(undefined, true);
    const texts = {} as Record<S, string>;
    for (const setting of settings) texts[setting] = await link.read(setting, true);
    return texts;
  }

  async function recordServerConnectingInfos(): Promise<ConnectingInfos> {
    const { BOARD_ID, BLUETOOTH_MAC, BOARD_MAC } = await readAll("BOARD_ID", "BLUETOOTH_MAC", "BOARD_MAC");
    const last = state.get().connectingInfos;
    // A board that has closed its Bluetooth says nothing more; what it said before stays true.
    const keep = (text: string, before?: string) => (isReadable(text) ? text : (before ?? text));
    const connectingInfos = {
      board_id: keep(BOARD_ID, last?.board_id),
      bluetooth_mac: keep(BLUETOOTH_MAC, last?.bluetooth_mac),
      wifi_mac: keep(BOARD_MAC, last?.wifi_mac),
    };
    state.change({ connectingInfos });
    return connectingInfos;
  }

  /** Reads what a gate's record keeps of its board, because the cloud can't ask a board that was never online. */
  async function readBaseInfos() {
    const firmware = await link.read("BOARD_FIRMWARE", true);
    return {
      board_firmware: isReadable(firmware) ? firmware : "",
      // The product that was found tells the model. Later steps only know the board as `ANY_GATE_KIT`.
      board_model: state.get().foundDevice?.reference ?? recomposeName(link.board?.name ?? "unknown"),
    };
  }

  const doCreateOnServer: BleWizard["doCreateOnServer"] = async (form) => {
    const identity = await readAll("BOARD_ID", "BOARD_MAC", "BLUETOOTH_MAC");
    if (!Object.values(identity).every(isReadable)) return { errCode: -1, errMsg: "board_not_read" };
    if (form) state.change({ givenName: form.name });
    const board = {
      boardId: identity.BOARD_ID,
      macAddress: identity.BOARD_MAC,
      bleMacAddress: identity.BLUETOOTH_MAC,
      givenName: state.get().givenName,
      form,
      subType: state.get().foundDevice?.subType ?? link.board?.subType,
      statusesToAdd: form ? undefined : await readBaseInfos(),
    };
    const result = await createOnServer(board, made.get(board.boardId));
    if (result.id !== undefined) made.set(board.boardId, result.id);
    if (result.errMsg === "object_exists_elsewhere" && link.board) passOver(link.board.id);
    return result;
  };

  return {
    recordServerConnectingInfos,
    doCreateOnServer,
    hasMade: (id: RecordId) => [...made.values()].includes(id),
  };
}
