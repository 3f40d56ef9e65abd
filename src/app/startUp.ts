import { AppRegistry } from "react-native";
import { followProgramme } from "@/capabilities/scheduling";
import { Api } from "@/cloud/Api";
import { tellFailuresWith } from "@/cloud/commands/tellCommandFailure";
import { tellChangesWith } from "@/cloud/session/changeCredentials";
import { whenSignInIsRefused } from "@/cloud/session/renewal";
import { store } from "@/cloud/store";
import { followProgrammesWith } from "@/device/heat/releaseHeaters";
import { textsOfRefusal } from "@/features/accounts";
import { showLocalNotification } from "@/features/alerts";
import { i18n } from "@/i18n";
import { LOG } from "@/logger";
import { appPresence } from "@/platform/appPresence";
import { callActivity } from "@/platform/callActivity";
import { phoneOS } from "@/platform/phoneOS";
import { splash } from "@/platform/splash";
import { showToast } from "@/platform/toasts";
import { handleUncaughtErrors } from "@/platform/uncaughtErrors";
import { NavigationService } from "@/shell/navigation/NavigationService";
import { tellDeviceFailure } from "@/shell/tellFailure";
import { htmlBaseStyle, initHTMLText, installFonts } from "@/ui";
import { FullScreenComponent } from "./FullScreenComponent";
import { fillTables } from "./tables";

/** Everything that must be done before the first component is shown, in this order. */
splash.keep();
installFonts();
initHTMLText(htmlBaseStyle);
Api.injectStore(store);
tellFailuresWith(tellDeviceFailure);
tellChangesWith((messageKey) => showToast(i18n.t(`account:${messageKey.toUpperCase()}`), { duration: 5000 }));
whenSignInIsRefused((refusal) => {
  const isOutOfSight = appPresence.current() !== "active" || callActivity.isInFront();
  // A user who doesn't see the app would otherwise not know why visitors no longer ring on this phone. The welcome
  // screen has shown the refusal already, and would bring it again whenever the network returns, because the app then
  // repeats the old sign-in.
  if (isOutOfSight && NavigationService.openPage() !== "Access")
    showLocalNotification(textsOfRefusal(refusal));
  // A user who is signing in already isn't disturbed: the refused sign-in is the old one, which the app has repeated by
  // itself after a ring or a lost network.
  if (NavigationService.openArea() === "Auth") return;
  NavigationService.navigate("Auth", { screen: "Login", params: { refusal } });
});
fillTables();
followProgrammesWith(followProgramme);
handleUncaughtErrors((error) => LOG.error("Unhandled", error));
if (phoneOS() === "android") AppRegistry.registerComponent("custom", () => FullScreenComponent);
