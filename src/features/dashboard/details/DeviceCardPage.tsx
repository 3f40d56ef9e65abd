import { DetailsHeader } from "@/device/page/DetailsHeader";
import { useObject } from "@/device/useObject";
import type { RecordId } from "@/records/types";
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
