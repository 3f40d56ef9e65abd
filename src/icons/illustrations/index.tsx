import { type IconTable, iconTable } from "../kit/iconTable";
import { SvgDrawing } from "../SvgDrawing";

const names = [
  // accounts
  "welcome",
  "offline",
  "mailSent",
  "ratingLow",
  "ratingHigh",
  "ratingGreat",
  // all wizards
  "error",
  "success",
  "house",
  "bluetoothCheck",
  "pairing",
  "comeCloser",
  "wifiChoice",
  "wifiPassword",
  "wifiWarning",
  "installation",
  // gates and their motors
  "controlBoard",
  "swingMotor",
  "slidingMotor",
  "jackMotor",
  "swingGateOpening",
  "swingGateSecondLeaf",
  "swingGateOpen",
  "slidingGateOpening",
  "autoLearn",
  "autoLearnError",
  "physicalStops",
  "car",
  "gauge",
  "windy",
  "remote",
  "remoteExample",
  "remoteHouse",
  // door phones
  "doorPhoneWiring",
  "doorPhoneSupport",
  "doorPhoneConsole",
  "doorBellStart",
  "doorBell",
  "qrCode",
  "videoCapture",
  // products
  "heatingModule",
  "onOffModule",
  "shutterModule",
  "lightModule",
  "ledModule",
  "plugIndoor",
  "plugOutdoor",
  "temperatureProbe",
  "thermostat",
  "wallThermostat",
  "weather",
  "gateMotor",
  "homeGateway",
] as const;

export type IllustrationName = (typeof names)[number];

export const illustrationDocuments: IconTable = iconTable();

interface IllustrationProps {
  name: IllustrationName;
  width?: number | string;
  height?: number | string;
}

/** A picture in its own colours, 4 wide by 3 high, drawn whole and centred in its box. */
export function Illustration({ name, width = "100%", height = "100%" }: IllustrationProps) {
  return (
    <SvgDrawing
      document={illustrationDocuments[name]}
      width={width}
      height={height}
      preserveAspectRatio="xMidYMid meet"
    />
  );
}
