import type { SignInResult } from "@/cloud/Api";

/** The pages hand on the typed e-mail address, and nothing else. */
interface LostPasswordParams {
  login?: string;
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** From here to `ReinitPassword`, the pages of signed-out users. */
      Access: undefined;
      Subscribe: undefined;
      /** Why the user was signed out, if the cloud did it. */
      Login: { refusal?: SignInResult } | undefined;
      LostPassword: LostPasswordParams | undefined;
      LostPasswordEmailForm: LostPasswordParams | undefined;
      LostPasswordEmailSent: LostPasswordParams | undefined;
      LostPasswordRecoverForm: LostPasswordParams | undefined;
      ReinitPassword: LostPasswordParams | undefined;

      AccountHome: undefined;
      Profile: undefined;
      TesterOptions: undefined;
      GoogleHomeParameters: undefined;
      ClientService: undefined;
      ChangePassword: undefined;
      WifiSettings: undefined;
      PushNotificationClients: undefined;
      Help: undefined;
      Hotline: undefined;
      Legal: undefined;
      GalleryHome: undefined;

      SettingsHome: undefined;
      WifiAccessPoint: undefined;
      UdpAudit: undefined;
      UpdatePassword: undefined;
    }
  }
}
