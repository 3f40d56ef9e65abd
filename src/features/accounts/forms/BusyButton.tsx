import { useRef, useState } from "react";
import { colors } from "@/theme";

import { Button, type ButtonProps, Waiting } from "@/ui";

interface BusyButtonProps extends Omit<ButtonProps, "onPress" | "icon" | "id"> {
  work: () => Promise<unknown> | undefined;
}

/** Does its work once at a time, and turns a wheel meanwhile. */
export function BusyButton({ work, ...props }: BusyButtonProps) {
  const [isShownBusy, setShownBusy] = useState(false);
  const isBusy = useRef(false);

  const press = async () => {
    if (isBusy.current) return;
    isBusy.current = true;
    setShownBusy(true);
    try {
      await work();
    } finally {
      isBusy.current = false;
      setShownBusy(false);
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
