import type { SettingsProps } from "@/device/contract";
import type { ChosenProduct } from "@/device/routes";
import type { RecordId } from "@/records/types";
import type { RouteTaking } from "@/shell/navigation/routes";
import type { NewDoorBell } from "./wizard/newDoorBell";

/** A door bell whose subscription is about to be paid. */
interface Subscriber {
  objectId: RecordId;
}

interface ScannedCode {
  deviceUid: string;
  deviceSn?: string;
}

type SubscriptionStep = RouteTaking<Subscriber>;

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      QrCodeSettingsHome: SettingsProps | undefined;
      QrextraScreen: SettingsProps | undefined;
      Subscription: SettingsProps | undefined;
      AddSubscription: (SettingsProps & Partial<Subscriber>) | undefined;
      /** A page of the account. */
      PaymentPortal: undefined;

      AddQrBasic: ChosenProduct;
      AddQrPublicStart: undefined;
      AddQrBasicReadQRCode: { disabledNext?: SubscriptionStep } | undefined;
      AddQrBasicInputs: ScannedCode & { next?: RouteTaking<NewDoorBell> };
      AddQrBasicPhoto: NewDoorBell;
      AddQrBasicComplete: NewDoorBell & { next?: SubscriptionStep };
      SubscriptionPresentation: Subscriber & { next?: SubscriptionStep };
      CheckoutWebView: Subscriber;
    }
  }
}
