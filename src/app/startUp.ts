import { AppRegistry } from "react-native";
import { Api } from "@/cloud/Api";
import { tellFailuresWith } from "@/cloud/commands/pursue";
import { store } from "@/cloud/store";
import { LOG } from "@/logger";
import { phoneOS } from "@/platform/phoneOS";
import { splash } from "@/platform/splash";
import { handleUncaughtErrors } from "@/platform/uncaughtErrors";
import { tellDeviceFailure } from "@/shell/tellFailure";
import { htmlBaseStyle, initHTMLText, installFonts } from "@/ui";
import { FullScreenComponent } from "./FullScreenComponent";
import { fillTables } from "./tables";

/** Everything that must stand before the first component is shown, in its order. */
splash.keep();
installFonts();
initHTMLText(htmlBaseStyle);
Api.injectStore(store);
tellFailuresWith(tellDeviceFailure);
fillTables();
handleUncaughtErrors((error) => LOG.error("Unhandled", error));
if (phoneOS() === "android") AppRegistry.registerComponent("custom", () => FullScreenComponent);
