import { Api } from "@/cloud/Api";
import { doorEvents } from "@/cloud/events/doorEvents";
import { injectStore } from "@/cloud/injectedStore";
import { store } from "@/cloud/store";
import { mediaDevices, RTCPeerConnection } from "@/platform/calls";
import { type CallState, type Door, DoorCall } from "./DoorCall";

const DOOR = 7;

const connection = {
  signalingState: "stable",
  connectionState: "new",
  addTrack: jest.fn(),
  addTransceiver: jest.fn(),
  addEventListener: jest.fn(),
  close: jest.fn(),
  createOffer: async () => ({ type: "offer", sdp: "phone" }),
  setLocalDescription: async () => {
    connection.signalingState = "have-local-offer";
  },
  setRemoteDescription: jest.fn(async () => undefined),
  addIceCandidate: jest.fn(async () => undefined),
};

const track = { kind: "audio", enabled: true, stop: jest.fn() };
const microphone = { getTracks: () => [track], getAudioTracks: () => [track], getVideoTracks: () => [] };
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

let sent: Record<string, unknown>[];
const calls: DoorCall[] = [];

afterEach(() => {
  for (const open of calls.splice(0)) open.end();
});

beforeEach(() => {
  jest.clearAllMocks();
  Object.assign(connection, { signalingState: "stable", connectionState: "new" });
  injectStore(store);
  sent = [];
  jest.mocked(RTCPeerConnection).mockImplementation(() => connection as never);
  jest.mocked(mediaDevices.getUserMedia).mockResolvedValue(microphone as never);
  jest.spyOn(Api, "getTurnInfos").mockResolvedValue({ errCode: 500 });
  jest.spyOn(Api, "executeAction").mockImplementation(async (_, __, fields) => {
    const messages = (fields?.mArgs ?? []) as { value: string }[];
    sent.push(...messages.map(({ value }) => JSON.parse(value)));
    return { errCode: 200 };
  });
});

function call(door: Partial<Door> = {}) {
  const ends: string[] = [];
  const states: CallState[] = [];
  const events = {
    onChange: (state: CallState) => states.push(state),
    onOffer: () => undefined,
    onEnded: (how: string) => ends.push(how),
  };
  const opened = new DoorCall({ itemId: DOOR, isQrCode: false, isLocalShown: false, ...door }, events);
  calls.push(opened);
  return { ends, states, call: opened };
}

const say = (message: unknown) => doorEvents.tell(DOOR, JSON.stringify(message));

test("the door's candidates wait for its answer, and its hang-up ends the call", async () => {
  const { ends } = call({ iceInfos: { tag: "ring-1" } });
  await settle();
  expect(sent).toEqual([{ type: "offer", sdp: "phone", tag: "ring-1" }]);

  say([{ candidate: "first" }, { candidate: "second" }, { candidate: "" }]);
  expect(connection.addIceCandidate).not.toHaveBeenCalled();
  say({ type: "answer", sdp: "door" });
  await settle();
  expect(connection.addIceCandidate.mock.calls).toEqual([
    [{ candidate: "first" }],
    [{ candidate: "second" }],
  ]);

  say({ type: "hangup" });
  say({ type: "hangup" });
  expect(ends).toEqual(["by-door"]);
  expect(track.stop).toHaveBeenCalledTimes(1);
  expect(sent.slice(1)).toEqual([{ vdp_command: "hangup", tag: "ring-1" }]);
});

test("a call that was given up while the phone asked for its microphone leaves nothing running", async () => {
  let allow: (stream: unknown) => void = () => undefined;
  jest.mocked(mediaDevices.getUserMedia).mockReturnValue(
    new Promise((resolve) => {
      allow = resolve as typeof allow;
    }),
  );
  call().call.end();
  allow(microphone);
  await settle();
  expect(track.stop).toHaveBeenCalled();
  expect(RTCPeerConnection).not.toHaveBeenCalled();
  expect(sent).toEqual([{ vdp_command: "hangup" }]);
});

test("a connection that is reported after the end doesn't bring the call back", async () => {
  const { states, call: current } = call();
  await settle();
  current.end("left");
  connection.connectionState = "connected";
  for (const [event, listener] of connection.addEventListener.mock.calls) {
    if (event === "connectionstatechange") listener();
  }
  expect(states.at(-1)).toMatchObject({ end: "left", wasConnected: false });
});

test("the next call waits until the end of the last one is out", async () => {
  const first = call();
  await settle();
  let deliver: (result: { errCode: number }) => void = () => undefined;
  jest.mocked(Api.executeAction).mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        deliver = resolve;
      }),
  );
  first.call.end();
  sent = [];
  call();
  await settle();
  expect(sent).toEqual([]);
  deliver({ errCode: 200 });
  await settle();
  expect(sent).toMatchObject([{ type: "offer" }]);
});

test.each([
  [-1, "lost"],
  [403, "refused"],
])("an offer answered with %i ends the call as %s", async (errCode, how) => {
  jest.mocked(Api.executeAction).mockResolvedValue({ errCode });
  const { ends, states } = call();
  await settle();
  expect(ends).toEqual([how]);
  expect(states.at(-1)).toMatchObject({ end: how, local: undefined });
});
