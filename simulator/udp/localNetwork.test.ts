/** @jest-environment node */
import { WebSocket } from "ws";
import { readAnnouncement } from "@/platform/udp/readAnnouncement";
import { startSimulator } from "../simulator";

test("devices on the local network announce themselves in the form that the app reads", async () => {
  const simulator = await startSimulator(0);
  const phone = new WebSocket(`ws://127.0.0.1:${simulator.port}/_udp/10300`);
  // `passOnAnnouncements` sends a first round at once, so one message is enough and the two-second
  // interval needn't pass.
  const { address, text } = await new Promise<{ address: string; text: string }>((resolve) =>
    phone.once("message", (data) => resolve(JSON.parse(String(data)))),
  );
  // The address is derived from the record's id, so the received one is expected back, not a fixed
  // one.
  expect(readAnnouncement(address, text)).toEqual({
    address,
    type: "kavela-gateway",
    subtype: 1,
    firmware: "3.8.2",
  });
  // Text that can't be parsed must give undefined, not throw.
  expect(readAnnouncement(address, "\u0000no announcement")).toBeUndefined();
  phone.close();
  await simulator.close();
});
