import { useTranslation } from "react-i18next";
import { colors } from "@/theme";
import { Button, GuidePage, StaysInReach, Waiting } from "@/ui";
import { useMovingGateWarning } from "../motion/useMovingGateWarning";
import { BoardSilent } from "./BoardSilent";
import type { GateOrders, GateTrouble } from "./useGateOrders";
import { useIsSliding } from "./useIsSliding";

interface GateTroublePageProps {
  trouble: GateTrouble;
  orders: Pick<GateOrders, "stop"> & { reconnect: () => Promise<unknown> };
}

/** Shown instead of a page that can't command the gate now: says what the gate may be doing, and what helps. */
export function GateTroublePage({ trouble, orders: { stop, reconnect } }: GateTroublePageProps) {
  const { t } = useTranslation("motor");
  const isSliding = useIsSliding();
  if (trouble === "silent") return <BoardSilent isLost onRetry={reconnect} />;
  if (trouble === "learning") {
    return (
      <GuidePage
        picture={isSliding ? "autoLearnSliding" : "autoLearn"}
        title={t("GATE_IS_LEARNING_TITLE")}
        body={t("GATE_IS_LEARNING_BODY")}
        buttons={
          <>
            <Waiting />
            <StaysInReach>
              <Button
                altStyle
                bgColor={colors.white}
                alwaysCounts
                title={t("AUTOLEARN_STOP_BUTTON")}
                onPress={() => stop("AUTO_LEARNING").then(reconnect)}
              />
            </StaysInReach>
          </>
        }
      />
    );
  }
  return <StoppingPage isSliding={isSliding} />;
}

function StoppingPage({ isSliding }: { isSliding: boolean }) {
  const { title, body, help } = useMovingGateWarning();
  return (
    <GuidePage
      picture={isSliding ? "autoLearnErrorSliding" : "autoLearnError"}
      title={title}
      body={body}
      buttons={help ? <Button title={help.label} onPress={help.give} /> : <Waiting />}
    />
  );
}
