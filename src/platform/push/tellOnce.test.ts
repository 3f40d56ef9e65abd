import { tellOnce } from "./tellOnce";
import type { PushMessage } from "./types";

const ring = (ios: object): PushMessage => ({ data: { notifee_options: JSON.stringify({ ios }) } });

test("a push message that reaches the app on an iPhone in two ways is handled only once", () => {
  const listener = jest.fn();
  const tell = tellOnce(listener);
  tell("to be shown", ring({ categoryId: "vdp", objectId: "8" }));
  tell("for the app", ring({ objectId: "8", categoryId: "vdp" }));
  expect(listener).toHaveBeenCalledTimes(1);

  for (const way of ["for the app", "for the app", "to be shown", "to be shown"] as const)
    tell(way, ring({ categoryId: "vdp", objectId: "8" }));
  expect(listener).toHaveBeenCalledTimes(3);
});
