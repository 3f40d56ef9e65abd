import { createContext, type ReactNode, useContext, useMemo, useRef, useState } from "react";
import type { RecordId } from "@/records/types";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { PopUp, type PopUpHandle } from "@/ui";
import { CompositeManagementView } from "./CompositeManagementView";
import { DisguiseView } from "./DisguiseView";

const views = { disguise: DisguiseView, composite: CompositeManagementView };

interface Overlay {
  toggle: (itemId: RecordId, content: keyof typeof views) => void;
}

const OverlayContext = createContext<Overlay | undefined>(undefined);

/** The pop-up that the cards of a list share. */
export function CardOverlayHost({ children }: { children: ReactNode }) {
  const popUp = useRef<PopUpHandle>(null);
  const [shown, setShown] = useState<Parameters<Overlay["toggle"]>>();

  const overlay = useMemo<Overlay>(
    () => ({
      toggle: (itemId, content) => {
        setShown([itemId, content]);
        popUp.current?.popupTitle(getObjectById(appState(), itemId)?.name ?? "");
        popUp.current?.toggle();
      },
    }),
    [],
  );
  const [itemId = -1, content = "disguise"] = shown ?? [];
  const View = views[content];
  return (
    <OverlayContext.Provider value={overlay}>
      {children}
      <PopUp
        ref={popUp}
        minHeight={content === "composite" ? 400 : undefined}
        flexed={content === "composite"}
      >
        <View itemId={itemId} close={() => popUp.current?.close()} />
      </PopUp>
    </OverlayContext.Provider>
  );
}

/**
 * Opens the pop-ups of a card's menu. No card shows that menu, so only the tests use this. Does nothing where no list
 * surrounds the card.
 */
export function useCardCommands(itemId: RecordId) {
  const overlay = useContext(OverlayContext);
  return {
    manageComposite: () => overlay?.toggle(itemId, "composite"),
    manageDisguise: () => overlay?.toggle(itemId, "disguise"),
  };
}
