import type { RecordId } from "@/records/types";

/** The result of registering the key of a thermostat's board. */
export type KeyOutcome =
  | { is: "registered" }
  | { is: "boardSilent" }
  | { is: "unanswered" }
  | { is: "refused"; reason: string }
  /**
   * The key is registered already. `gatewayId`: this account's gateway that has it, `false` if another account
   * has it, or `undefined` if the list of gateways couldn't be read.
   */
  | { is: "taken"; gatewayId: RecordId | false | undefined }
  | { is: "notCleared"; gatewayId: RecordId };

interface KeyNotice {
  /** Each line is a text's key, or several keys, of which the first one with a text counts. */
  lines: readonly (string | string[])[];
  /** The account's own gateway that may be cleared. */
  gatewayId?: RecordId;
}

const EXISTS = "thermostat:NAME_EXISTS";
const FAILURE = "translation:UNEXPECTED_ERROR_OCCURED";

/** Returns `undefined` once the key is registered: the page then has no notice to show. */
export function keyNotice(outcome: KeyOutcome): KeyNotice | undefined {
  switch (outcome.is) {
    case "registered":
      return undefined;
    case "boardSilent":
      return { lines: ["bluetooth:PLAIN_BLE_TESTING_FAILED"] };
    case "unanswered":
      return { lines: [FAILURE] };
    case "refused":
      return { lines: [[`thermostat:${outcome.reason.toUpperCase()}`, FAILURE]] };
    case "notCleared":
      return { lines: [FAILURE], gatewayId: outcome.gatewayId };
    case "taken":
      if (outcome.gatewayId === undefined) return { lines: [EXISTS] };
      if (outcome.gatewayId === false) return { lines: ["this key is associated with someone else account"] };
      return {
        lines: [EXISTS, "this key is associated with your account , press clear key and restart"],
        gatewayId: outcome.gatewayId,
      };
  }
}
