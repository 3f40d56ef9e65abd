import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";
import { H1, P } from "@/ui";
import { PageBody } from "./PageBody";

interface MailSentBodyProps {
  text: string;
  children: ReactNode;
}

/** Tells that a code is in the mail. */
export function MailSentBody({ text, children }: MailSentBodyProps) {
  const { t } = useTranslation();
  return (
    <PageBody>
      <View style={styles.content}>
        <View style={styles.disc}>
          <Illustration name="mailSent" width={144} height={108} />
        </View>
        <H1 centered>{t("account:MAIL_SEND")}</H1>
        <P centered style={styles.text}>
          {text}
        </P>
        {children}
      </View>
    </PageBody>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: "center", gap: 16 },
  disc: {
    width: 192,
    height: 192,
    borderRadius: 96,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: "white",
  },
  text: { fontSize: 16, lineHeight: 24, marginBottom: 8 },
});
