import type { BottomSheetModal } from "@gorhom/bottom-sheet";
import { createRef } from "react";

export interface SheetHandle {
  present(): void;
  dismiss(): void;
}

/**
 * A sheet that moves forgets what it is told: it would stay open when it is closed at once, and stay away when it is
 * opened again. So the last wish waits here until the sheet has come to rest.
 */
export class SteadySheet implements SheetHandle {
  readonly modal = createRef<BottomSheetModal>();
  private phase: "closed" | "opening" | "open" | "closing" = "closed";
  private isWanted = false;

  readonly present = () => this.wish(true);
  readonly dismiss = () => this.wish(false);

  get isClosing(): boolean {
    return this.phase === "closing";
  }

  /** The sheet starts to move, also under the user's finger. */
  readonly onAnimate = (_from: number, to: number) => {
    if (to >= 0 || this.phase !== "open") return;
    this.phase = "closing";
    this.isWanted = false;
  };

  readonly onOpened = () => this.rest("open");
  readonly onClosed = () => this.rest("closed");

  private rest(phase: "closed" | "open") {
    this.phase = phase;
    this.fulfil();
  }

  private wish(isWanted: boolean) {
    this.isWanted = isWanted;
    this.fulfil();
  }

  private fulfil() {
    if (this.isWanted && this.phase === "closed") {
      this.phase = "opening";
      this.modal.current?.present();
    } else if (!this.isWanted && this.phase === "open") {
      this.phase = "closing";
      this.modal.current?.dismiss();
    }
  }
}
