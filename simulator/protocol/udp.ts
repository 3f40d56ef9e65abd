/** A datagram that a device sent to the local network, as the WebSocket `/_udp/PORT` passes it on in JSON. */
export interface Datagram {
  /** The sender's IP address. */
  address: string;
  text: string;
}
