import { useTranslation } from "react-i18next";
import { StyleSheet } from "react-native";
import { RichText } from "@/i18n/RichText";
import { links } from "@/platform/links";
import { Text } from "@/theme";
import { P } from "@/ui";

/** What a new user agrees to, with links to the documents. No page shows it. */
export function SubscribeAknowledge() {
  const { t } = useTranslation();
  const linkTo = (addressKey: string) => (
    <Text role="link" style={styles.link} onPress={() => links.openBrowser(t(addressKey))} />
  );
  return (
    <P>
      <RichText i18nKey="SUBSCRIPTION_CONDITIONS">
        SUBSCRIPTION_CONDITIONS{linkTo("URL_TERMS")} {linkTo("URL_PRIVACY")}
      </RichText>
    </P>
  );
}

const styles = StyleSheet.create({ link: { color: "blue" } });
