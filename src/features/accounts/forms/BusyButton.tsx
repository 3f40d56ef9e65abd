import { useRef, useState } from "react";
import { colors } from "@/theme";
import { Button, type ButtonProps, useOnceDrawn, Waiting } from "@/ui";

interface BusyButtonProps extends Omit<ButtonProps, "onPress" | "icon" | "id"> {
  work: () => Promise<unknown> | undefined;
  /** A press also counts while the work is going on. `work` has to ensure that only the latest press has an effect. */
  restarts?: boolean;
}

/** Ignores presses while its work is going on, unless it `restarts`, and shows a wheel meanwhile. */
export function BusyButton({ work, restarts = false, ...props }: BusyButtonProps) {
  const [isShownBusy, setShownBusy] = useState(false);
  const underWay = useRef(0);
  const start = useOnceDrawn(work);

  const press = async () => {
    if (underWay.current > 0 && !restarts) return;
    underWay.current += 1;
    setShownBusy(true);
    try {
      await start();
    } finally {
      underWay.current -= 1;
      setShownBusy(underWay.current > 0);
    }
  };

  return (
    <Button
      {...props}
      onPress={press}
      icon={isShownBusy && <Waiting size="small" color={props.titleColor ?? colors.black} />}
    />
  );
}
