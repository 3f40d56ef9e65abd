import { findEntry } from "@/config/findEntry";
import { type Pictogram, pictograms } from "@/icons";
import { colors } from "@/theme";

interface PilotWireMode {
  icon: Pictogram;
  color: string;
}

/** The modes of a pilot-wire module, by the status that it reports. */
export const icons: Readonly<Record<string, PilotWireMode>> = {
  comfort: { icon: pictograms.sun, color: "#ED6A5A" },
  "comfort-1": { icon: pictograms.sunLow, color: "#F07400" },
  "comfort-2": { icon: pictograms.sunLow, color: "#FFAA0B" },
  eco: { icon: pictograms.moon, color: "#5AAA95" },
  "frost-free": { icon: pictograms.frostFree, color: "#7AC2E1" },
  off: { icon: pictograms.closeCircle, color: colors.greyLight },
};

export const modeOf = (status: unknown) => findEntry(icons, String(status));
