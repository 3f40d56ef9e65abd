import { useRef } from "react";
import { useBleWizard } from "@/capabilities/boards/pages";
import type { RouteTaking } from "@/shell/navigation/routes";
import { useStep } from "@/shell/navigation/useStep";
import { ModalContainer } from "@/ui";
import { useGlobalModal } from "@/ui/modal/GlobalModalContext";
import type { NewGate } from "../../routes";
import { AutoCreateOnServer, type CreationOutcome } from "./AutoCreateOnServer";

/** The next step slides in once the modal is gone. */
const AFTER_CLOSING = 250;

interface Creation {
  /** The step that works on the new record. */
  next: RouteTaking<NewGate> | undefined;
  /** The user may close the modal; the creation goes on. */
  isClosable?: boolean;
  /** Told when there is no record. */
  onNotCreated: (outcome: CreationOutcome) => void;
}

/** Gives a function that creates the board's record in a modal, and then opens the next step with it. */
export function useBoardCreation({ next, isClosable = false, onNotCreated }: Creation) {
  const { navigation, goTo } = useStep();
  const uBleWizard = useBleWizard();
  const modal = useGlobalModal();

  const goNext = (outcome: CreationOutcome) => {
    const { itemId } = outcome;
    uBleWizard.setResumeItemId(itemId ?? null);
    modal.close();
    if (itemId === undefined) {
      onNotCreated(outcome);
      return;
    }
    setTimeout(() => {
      if (next && navigation.isFocused()) goTo<NewGate>(next, { itemId });
    }, AFTER_CLOSING);
  };
  const latest = useRef(goNext);
  latest.current = goNext;

  return () => {
    modal.setContent(
      <ModalContainer hideCloseButton={!isClosable}>
        <AutoCreateOnServer uBleWizard={uBleWizard} callback={(outcome) => latest.current(outcome)} />
      </ModalContainer>,
      { type: "centered" },
      undefined,
      !isClosable,
    );
    modal.open();
  };
}
