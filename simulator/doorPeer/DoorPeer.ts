import type * as Werift from "werift";
import { filmOf, keyFrameBefore } from "./film";
import { loudnessOf, speak } from "./voice";

export interface Candidate {
  candidate: string;
  sdpMid?: string;
  sdpMLineIndex?: number;
}

/** What the door noticed of the phone. */
export interface Impressions {
  isConnected: boolean;
  /** The loudest that the phone's microphone was, from 0 to 1. */
  loudest: number;
  soundPackets: number;
  picturePackets: number;
}

interface PeerEvents {
  /** The phone has been gone for half a minute. */
  onFailed: () => void;
  /** The phone has closed the connection. */
  onClosed: () => void;
}

const VOICE_INTERVAL = 20;
const LARGEST_PACKET = 1100;

/** One call's connection, at the door's end. */
export class DoorPeer {
  readonly impressions: Impressions = { isConnected: false, loudest: 0, soundPackets: 0, picturePackets: 0 };
  private timers: NodeJS.Timeout[] = [];
  private readonly sequences = { audio: 0, video: 0 };
  private frame = 0;
  private video?: Werift.MediaStreamTrack;
  private audio?: Werift.MediaStreamTrack;

  private constructor(
    private readonly werift: typeof Werift,
    private readonly connection: Werift.RTCPeerConnection,
    private readonly events: PeerEvents,
  ) {}

  static async open(events: PeerEvents): Promise<DoorPeer> {
    // Loaded with the first call only, because it takes half a second.
    const werift = await import("werift");
    const { usePCMU: pcmu, useVP8: vp8 } = werift;
    const codecs = { audio: [pcmu()], video: [vp8()] };
    const peer = new DoorPeer(werift, new werift.RTCPeerConnection({ codecs, iceServers: [] }), events);
    peer.connection.connectionStateChange.subscribe((state) => {
      peer.impressions.isConnected = state === "connected";
      if (state === "connected") peer.play();
      if (state === "failed") events.onFailed();
    });
    return peer;
  }

  async answer(offer: string): Promise<{ candidates: Candidate[]; sdp: string }> {
    const { werift, connection } = this;
    const candidates: Candidate[] = [];
    connection.onIceCandidate.subscribe((found) => {
      if (found) candidates.push(found.toJSON() as Candidate);
    });
    connection.onTrack.subscribe((track) => {
      track.onReceiveRtp.subscribe(({ payload }) => this.hear(track.kind, payload));
    });
    await connection.setRemoteDescription({ type: "offer", sdp: offer });
    for (const transport of connection.dtlsTransports) {
      transport.onStateChange.subscribe((state) => {
        if (state === "closed") this.events.onClosed();
      });
    }
    this.video = new werift.MediaStreamTrack({ kind: "video" });
    this.audio = new werift.MediaStreamTrack({ kind: "audio" });
    connection.addTrack(this.video).onPictureLossIndication.subscribe(() => this.startAfresh());
    connection.addTrack(this.audio);
    const answer = await connection.createAnswer();
    await connection.setLocalDescription(answer);
    return { candidates, sdp: answer.sdp };
  }

  async add(candidate: Candidate): Promise<void> {
    // A ".local" name is known in the phone's own network only, and looking for it takes seconds.
    if (candidate.candidate.includes(".local ")) return;
    await this.connection.addIceCandidate(candidate).catch(() => undefined);
  }

  async close(): Promise<void> {
    for (const timer of this.timers.splice(0)) clearInterval(timer);
    await this.connection.close().catch(() => undefined);
  }

  private hear(kind: string, payload: Buffer): void {
    if (kind === "video") {
      this.impressions.picturePackets += 1;
      return;
    }
    this.impressions.soundPackets += 1;
    this.impressions.loudest = Math.max(this.impressions.loudest, loudnessOf(payload));
  }

  private startAfresh(): void {
    const now = new Date();
    this.frame = keyFrameBefore(filmOf("live"), now.getSeconds() + now.getMilliseconds() / 1000);
  }

  private play(): void {
    if (this.timers.length > 0) return;
    const { rate } = filmOf("live");
    const start = Date.now();
    let spoken = 0;
    this.startAfresh();
    this.timers = [
      setInterval(() => this.showFrame(Date.now() - start), 1000 / rate),
      setInterval(() => {
        // Timers run late: what is due is sent, so that the voice never falls behind.
        for (; spoken * VOICE_INTERVAL < Date.now() - start; spoken += 1) this.say(spoken);
      }, VOICE_INTERVAL),
    ];
  }

  private showFrame(time: number): void {
    const { frames } = filmOf("live");
    const frame = frames[this.frame % frames.length] as Buffer;
    this.frame += 1;
    for (let at = 0; at < frame.length; at += LARGEST_PACKET) {
      const start = Buffer.of(at ? 0 : 0x10);
      const isLast = at + LARGEST_PACKET >= frame.length;
      const part = Buffer.concat([start, frame.subarray(at, at + LARGEST_PACKET)]);
      this.send(this.video, 96, time * 90, isLast, part);
    }
  }

  private say(packet: number): void {
    const payload = speak(packet);
    this.send(this.audio, 0, packet * payload.length, false, payload);
  }

  private send(
    track: Werift.MediaStreamTrack | undefined,
    payloadType: number,
    timestamp: number,
    marker: boolean,
    payload: Buffer,
  ): void {
    const kind = track?.kind === "audio" ? "audio" : "video";
    this.sequences[kind] = (this.sequences[kind] + 1) % 65_536;
    const sequenceNumber = this.sequences[kind];
    const header = new this.werift.RtpHeader({
      payloadType,
      timestamp: Math.round(timestamp) % 2 ** 32,
      sequenceNumber,
      marker,
    });
    track?.writeRtp(new this.werift.RtpPacket(header, payload));
  }
}
