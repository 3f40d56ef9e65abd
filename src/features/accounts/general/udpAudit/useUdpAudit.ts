import { useEffect, useRef, useState } from "react";
import { LOG } from "@/logger";
import { udp } from "@/platform/udp";
import type { Announcement } from "@/platform/udp/types";

const ANNOUNCEMENT_PORT = 10300;

const log = LOG.extend("UDP");

interface ListedDevice {
  ip: string;
  type: string;
  numericType: number;
  firmware: string;
}

/** A device announces itself again and again: its first announcement counts. */
function listDevice(devices: ListedDevice[], { address, type, subtype, firmware }: Announcement) {
  if (devices.some(({ ip }) => ip === address)) return devices;
  return [...devices, { ip: address, type: type.trim(), numericType: subtype, firmware }];
}

/** The devices that announce themselves on the phone's network, from `start` until the page is left. */
export function useUdpAudit() {
  const [devices, setDevices] = useState<ListedDevice[]>([]);
  const stop = useRef<(() => void) | undefined>(undefined);

  function start() {
    if (stop.current) return;
    let hasFailed = false;
    const stopListening = udp.listen(ANNOUNCEMENT_PORT, {
      onAnnouncement: (announcement) => setDevices((known) => listDevice(known, announcement)),
      onFailure(error) {
        log.debug("The local network can't be heard", error);
        hasFailed = true;
        stop.current = undefined;
      },
    });
    if (!hasFailed) stop.current = stopListening;
  }

  useEffect(() => () => stop.current?.(), []);

  return { devices, start };
}
