export { WirePilotDetailsView } from "./WirePilotDetailsView";
