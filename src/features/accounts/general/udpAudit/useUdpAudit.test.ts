import { act, renderHook } from "@testing-library/react-native";
import { udp } from "@/platform/udp";
import type { UdpListener } from "@/platform/udp/types";
import { useUdpAudit } from "./useUdpAudit";

jest.mock("@/platform/udp", () => ({ udp: { listen: jest.fn() } }));

test("the network page lists each device once, as first announced, and stops listening when the user leaves", async () => {
  const close = jest.fn();
  let network: UdpListener | undefined;
  jest.mocked(udp.listen).mockImplementation((_port, listener) => {
    network = listener;
    return close;
  });
  const { result, unmount } = await renderHook(() => useUdpAudit());
  await act(async () => {
    result.current.start();
    result.current.start();
  });
  expect(udp.listen).toHaveBeenCalledTimes(1);

  const gate = { address: "192.168.1.20", type: " gate  ", subtype: 12, firmware: "1.0" };
  await act(async () => {
    network?.onAnnouncement(gate);
    network?.onAnnouncement({ ...gate, firmware: "2.0" });
  });
  expect(result.current.devices).toEqual([
    { ip: "192.168.1.20", type: "gate", numericType: 12, firmware: "1.0" },
  ]);

  await act(async () => network?.onFailure(new Error("gone")));
  await act(async () => result.current.start());
  expect(udp.listen).toHaveBeenCalledTimes(2);
  await unmount();
  expect(close).toHaveBeenCalledTimes(1);
});
