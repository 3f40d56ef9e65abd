import { NavigationContext } from "@react-navigation/native";
import { type RefObject, useContext, useImperativeHandle, useMemo, useState } from "react";
import { Keyboard } from "react-native";
import { OverPage } from "../page/OverPage";
import { Layer } from "./Layers";
import { Sheet, type SheetProps } from "./Sheet";

export interface SheetHandle {
  present(): void;
  dismiss(): void;
}

export type BottomSheetRef = RefObject<SheetHandle | null>;

interface MyBottomSheetProps extends SheetProps {
  /** Opens the sheet with `present()` and closes it with `dismiss()`. */
  myRef?: BottomSheetRef;
  /** Told 0 when the sheet has opened and -1 when it has closed. */
  cbIndexZero?: (index: number) => void;
}

interface SheetState {
  stage: "closed" | "open" | "leaving";
  opening: number;
}

/** A sheet that slides up from the bottom, as high as its content. Content without room above the keyboard scrolls. */
export function MyBottomSheet({ myRef, cbIndexZero, ...props }: MyBottomSheetProps) {
  /** Each opening gets a sheet of its own, even if the one before it is still leaving. */
  const [{ stage, opening }, setState] = useState<SheetState>({ stage: "closed", opening: 0 });
  const page = useContext(NavigationContext);
  const handle = useMemo<SheetHandle>(
    () => ({
      present() {
        // What is typed from now on isn't meant for the page.
        Keyboard.dismiss();
        setState((last) => (last.stage === "open" ? last : { stage: "open", opening: last.opening + 1 }));
      },
      dismiss: () => setState((last) => (last.stage === "open" ? { ...last, stage: "leaving" } : last)),
    }),
    [],
  );
  useImperativeHandle(myRef, () => handle, [handle]);

  const onRest = (isOpen: boolean) => {
    if (!isOpen) setState((last) => (last.opening === opening ? { ...last, stage: "closed" } : last));
    cbIndexZero?.(isOpen ? 0 : -1);
  };
  return (
    stage !== "closed" && (
      <Layer>
        <NavigationContext value={page}>
          <OverPage>
            <Sheet
              {...props}
              key={opening}
              isWanted={stage === "open"}
              close={handle.dismiss}
              onRest={onRest}
            />
          </OverPage>
        </NavigationContext>
      </Layer>
    )
  );
}
