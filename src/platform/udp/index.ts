import { NativeModule, requireOptionalNativeModule } from "expo";
import { readAnnouncement } from "./readAnnouncement";
import type { Udp } from "./types";

type UdpEvents = {
  datagram(event: { socket: number; address: string; text: string }): void;
  failure(event: { socket: number; reason: string }): void;
};

declare class UdpModule extends NativeModule<UdpEvents> {
  /** Throws when the port isn't free. */
  open(port: number): number;
  close(socket: number): void;
}

/** The project's own native module, in `modules/udp`. iOS has none. */
const native = requireOptionalNativeModule<UdpModule>("Udp");

function openSocket(port: number) {
  if (!native) throw new Error("This phone can't listen to the local network.");
  return { native, socket: native.open(port) };
}

export const udp: Udp = {
  listen(port, { onAnnouncement, onFailure }) {
    let opened: ReturnType<typeof openSocket>;
    try {
      opened = openSocket(port);
    } catch (error) {
      onFailure(error);
      return () => undefined;
    }
    const { native: module, socket } = opened;
    const subscriptions = [
      module.addListener("datagram", (event) => {
        const announcement = event.socket === socket && readAnnouncement(event.address, event.text);
        if (announcement) onAnnouncement(announcement);
      }),
      module.addListener("failure", (event) => {
        if (event.socket !== socket) return;
        stop();
        onFailure(new Error(event.reason));
      }),
    ];
    const stop = () => {
      for (const subscription of subscriptions) subscription.remove();
      module.close(socket);
    };
    return stop;
  },
};
