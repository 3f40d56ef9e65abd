import type { ComponentType } from "react";
import type { ObjectView } from "@/app/hooks/useObject";
import type { RecordId } from "@/cloud/types";

/** What a card hands to the widget of its device. */
export interface WidgetProps {
  itemId: RecordId;
  uObject: ObjectView;
  /** "empty" when drawn as the card's body, absent when drawn as its disconnected layer. */
  newIcon?: string;
}

export type Widget = ComponentType<WidgetProps>;

/** What the details page hands to the page of its device. */
export interface DetailsProps {
  itemId: RecordId;
  itemName?: string;
  typeName?: string;
  className?: string;
  newIcon?: string;
  /** Registers the action of the header's settings button. */
  setSettings?: (action: () => void) => void;
  showHeader?: (isShown: boolean) => void;
  navParams?: Record<string, unknown>;
}

export type Details = ComponentType<DetailsProps>;
