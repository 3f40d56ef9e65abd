import "../web/offlineSwitch";
import type { Datagram } from "../../../simulator/protocol/udp";
import { readAnnouncement } from "./readAnnouncement";
import type { Udp } from "./types";

/** Browsers have no UDP: the simulator passes on what its home's devices send to the local network. */
export const udp: Udp = {
  listen(port, { onAnnouncement, onFailure }) {
    const socket = new WebSocket(`${window.location.origin.replace(/^http/, "ws")}/_udp/${port}`);
    socket.onmessage = ({ data }) => {
      const { address, text } = JSON.parse(data) as Datagram;
      const announcement = readAnnouncement(address, text);
      if (announcement) onAnnouncement(announcement);
    };
    socket.onclose = () => onFailure(new Error("The local network is out of reach."));
    return () => {
      socket.onclose = null;
      socket.close();
    };
  },
};
