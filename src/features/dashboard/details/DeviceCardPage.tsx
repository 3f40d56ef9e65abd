import { useObject } from "@/app/hooks/useObject";
import type { RecordId } from "@/cloud/types";
import { DetailsHeader } from "./DetailsHeader";
import { DeviceCardDetails } from "./DeviceCardDetails";

/** A device's card under its name, for details that draw their own header. */
export function DeviceCardPage({ itemId }: { itemId: RecordId }) {
  const { name } = useObject(itemId);
  return (
    <>
      <DetailsHeader title={name} />
      <DeviceCardDetails itemId={itemId} />
    </>
  );
}
