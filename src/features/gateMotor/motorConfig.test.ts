/*
 * Checks which model key boardModelOf finds in the statuses and the board's own word, and which
 * settings motorConfig holds for a kit.
 */
import { boardModelOf, motorConfig } from "./motorConfig";

// Names count in any case, an unusable one gives way to the next, and the base infos win over
// board_model. With no known name left, the generic key remains.
test.each([
  [{}, "", "QVN-4381XX"],
  [{ board_model: "qvn-438102" }, "AAA", "QVN-438102"],
  [{ board_model: "ble read error :BOARD_MODEL" }, "QVN-438103", "QVN-438103"],
  [{ __user_base_infos: '{"board_model":"QVN-438101"}', board_model: "QVN-438103" }, "", "QVN-438101"],
  [{ __user_base_infos: "broken", deviceName: "constructor" }, "", "QVN-4381XX"],
])("a gate with the statuses %j, whose board says %j, is a %s", (statuses, toldByBoard, model) => {
  expect(boardModelOf(statuses, toldByBoard)).toBe(model);
});

test("a motor kit has the common settings, and values of its own where its motor needs them", () => {
  const { DECELERATION, ACCELERATION, STOPS_TOLERANCE } = motorConfig["QVN-438103"] ?? {};
  expect([DECELERATION?.values, ACCELERATION?.values]).toEqual([
    [60, 70, 80, 90],
    [25, 20, 15, 10],
  ]);
  // The UUID comes from the generic row, of which the kit replaces mqtt_name alone.
  expect(STOPS_TOLERANCE).toMatchObject({ UUID: "b01f", mqtt_name: "stops_tolerance" });
  expect(motorConfig["QVN-4381XX"]?.STOPS_TOLERANCE?.mqtt_name).toBe("motor_stops_tolerance");
});
