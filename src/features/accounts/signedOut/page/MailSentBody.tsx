import type { ReactNode } from "react";
import { useTranslation } from "react-i18next";
import { StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";
import { colors, fontSizes, space } from "@/theme";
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
  content: { flex: 1, justifyContent: "center", gap: space.l },
  disc: {
    width: 192,
    height: 192,
    borderRadius: 96,
    alignSelf: "center",
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: colors.white,
  },
  text: { fontSize: fontSizes.label, lineHeight: 24, marginBottom: space.s },
});
