import { pictograms } from "@/icons";
import { Button, FullScreenModalContainer, P, useDialog } from "@/ui";
import { Example, longTitle, useReports } from "../Example";

export function ModalExamples() {
  const dialog = useDialog();
  const { report, view } = useReports("modal-report");

  const question = {
    title: "Delete the gate?",
    body: "Its tasks go with it, on every phone of the house.",
    yes: "Delete",
    no: "Keep",
    isDeletion: true,
  };
  const choice = {
    title: longTitle,
    body: `${longTitle}. ${longTitle}.`,
    illustration: <pictograms.house size={120} color="#FFAA0B" />,
    illustrationPos: "afterDescription",
    hideCloseButton: true,
    choices: ["First", "Second", longTitle].map((label) => ({ label, value: label, altStyle: true })),
  } as const;
  const showFullScreen = () =>
    dialog.show<string>(
      (answer) => (
        <FullScreenModalContainer
          title="Turn Bluetooth on"
          description="The phone finds the board only with it."
          buttons={[{ label: "Turn on", callback: () => answer("on") }]}
        >
          <P>Free content above the body</P>
        </FullScreenModalContainer>
      ),
      { type: "default" },
    );

  return (
    <Example title="Dialogs">
      <Button title="Question" onPress={async () => report(await dialog.ask(question))} />
      <Button
        title="With a picture and long texts"
        onPress={async () => report((await dialog.choose(choice)) ?? "closed")}
      />
      <Button title="Full screen" onPress={async () => report((await showFullScreen()) ?? "closed")} />
      {view}
    </Example>
  );
}
