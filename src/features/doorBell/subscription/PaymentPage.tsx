import { useNavigation } from "@react-navigation/native";
import { type Ref, useState } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { isSecure, WebPage } from "@/platform/webPage";
import type { WebPageHandle, WebPageState } from "@/platform/webPage/types";
import { appState } from "@/store/appStore";
import { Waiting } from "@/ui";
import { PaymentError } from "./PaymentError";

interface PaymentPageProps {
  ref?: Ref<WebPageHandle>;
  /** Only an address from the cloud, because the page gets the user's session. `undefined` if the cloud gave none. */
  address: string | undefined;
  mayOpen: (address: string) => boolean;
  onChange: (state: WebPageState) => void;
}

export function PaymentLoading() {
  return (
    <View style={styles.loading} pointerEvents="none">
      <Waiting />
    </View>
  );
}

/** A page of the payment platform, opened in the user's name. */
export function PaymentPage({ ref, address, mayOpen, onChange }: PaymentPageProps) {
  const { t, i18n } = useTranslation("qrbasic");
  const navigation = useNavigation();
  const [headers] = useState(() => ({ Authorization: `Bearer ${appState().user.s2_token}` }));
  const [isLoading, setLoading] = useState(true);
  const [failure, setFailure] = useState<{ status?: number }>();

  // Over an insecure address, anybody on the network could take the session over.
  if (!address || !isSecure(address) || failure) {
    const general = "SUBSCRIPTION_PORTAL_SESSION_ERROR";
    const own = `${general}_${failure?.status}`;
    return (
      <PaymentError text={t(i18n.exists(`qrbasic:${own}`) ? own : general)} onPress={navigation.goBack} />
    );
  }
  return (
    <View style={styles.page}>
      <WebPage
        ref={ref}
        address={address}
        headers={headers}
        mayOpen={mayOpen}
        onChange={(state) => {
          setLoading(state.isLoading);
          onChange(state);
        }}
        onFailure={(status) => setFailure({ status })}
      />
      {isLoading && <PaymentLoading />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  loading: { ...StyleSheet.absoluteFill, alignItems: "center", justifyContent: "center" },
});
