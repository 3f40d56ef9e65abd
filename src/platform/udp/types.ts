/** What a device of the range tells the local network about itself. */
export interface Announcement {
  /** The sender's IP address. */
  address: string;
  type: string;
  subtype: number;
  firmware: string;
}

export interface UdpListener {
  onAnnouncement(announcement: Announcement): void;
  /** Nothing more is heard after a failure. */
  onFailure(error: unknown): void;
}

export interface Udp {
  /** Hears what is sent to a port of this phone; returns the function that stops it. */
  listen(port: number, listener: UdpListener): () => void;
}
