import { useRef, useState } from "react";
import { type BottomSheetRef, MyBottomSheet } from "@/ui";
import { InputLikeButton } from "./InputLikeButton";
import { TimeBottomSheet } from "./TimeBottomSheet";

type End = "start" | "end";

/** In French for everybody, like the texts in the sheet. */
const labels: Record<End, string> = { start: "De", end: "A" };

interface RangeFieldsProps {
  /** "HH:MM", or an empty text before the first choice. */
  times: Record<End, string>;
  choose: (end: End, time: string) => void;
}

/** Where a range starts and ends; a press on either opens the sheet in which it is chosen. */
export function RangeFields({ times, choose }: RangeFieldsProps) {
  const sheet: BottomSheetRef = useRef(null);
  const [edited, setEdited] = useState<End>("start");
  return (
    <>
      {(["start", "end"] as const).map((end) => (
        <InputLikeButton
          key={end}
          placeholder={labels[end]}
          value={times[end]}
          onPress={() => {
            setEdited(end);
            sheet.current?.present();
          }}
        />
      ))}
      <MyBottomSheet myRef={sheet} enabledGesture={false} title={labels[edited]}>
        <TimeBottomSheet
          key={edited}
          time={times[edited] || "00:00"}
          choose={(time) => {
            choose(edited, time);
            sheet.current?.dismiss();
          }}
          cancel={() => sheet.current?.dismiss()}
        />
      </MyBottomSheet>
    </>
  );
}
