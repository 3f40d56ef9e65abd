import type { ReactNode } from "react";
import { pictograms } from "@/icons";
import { Button, FullScreenModalContainer, ModalContainer, P } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";
import { Example, longTitle, useReports } from "../Example";

export function ModalExamples() {
  const modal = useGlobalModal();
  const { report, view } = useReports("modal-report");

  const show = (card: ReactNode, type = "centered") => {
    modal.setContent(card, { type }, () => report("cancelled"));
    modal.open();
  };
  const buttons = [
    { label: "Delete", id: 7, callback: report },
    { label: "Keep", altStyle: true, noBorder: true, callback: modal.close },
  ];

  return (
    <Example title="Cards of the app-wide modal">
      <Button
        title="Question"
        onPress={() =>
          show(
            <ModalContainer
              title="Delete the gate?"
              description="Its tasks go with it, on every phone of the house."
              buttons={buttons}
            />,
          )
        }
      />
      <Button
        title="With a picture and long texts"
        onPress={() =>
          show(
            <ModalContainer
              title={longTitle}
              illustration={<pictograms.house size={120} color="#FFAA0B" />}
              illustrationPos="afterDescription"
              description={`${longTitle}. ${longTitle}.`}
              buttons={[...buttons, { label: longTitle, callback: modal.close }]}
              hideCloseButton
            />,
          )
        }
      />
      <Button
        title="Full screen"
        onPress={() =>
          show(
            <FullScreenModalContainer
              title="Turn Bluetooth on"
              description="The phone finds the board only with it."
              buttons={buttons}
              doBackHandler={() => report("back")}
            >
              <P>Free content above the body</P>
            </FullScreenModalContainer>,
            "default",
          )
        }
      />
      {view}
    </Example>
  );
}
