import { plainAction } from "@/store/actions";
import { createAppStore } from "../store";
import { dataGetKavelaGateway } from "./kavelaGateway";

test.each([
  [[{ name: "Box" }, { name: "My Kavela", realName: "Kavela-1" }], "My Kavela"],
  [[{ name: "Box" }, { name: "Other", realName: "Kavela-2" }], "Kavela-2"],
  [[{ name: "Box" }], ""],
])("among the gateways %j, the Kavela gateway's name is %j", (gateways, name) => {
  const store = createAppStore();
  const objects = gateways.map((gateway, id) => ({ id, typeName: "Gateway", ...gateway }));
  store.dispatch(plainAction("OBJECTS:GET", { objects, gateways: {} }));
  expect(dataGetKavelaGateway(store.getState())).toBe(name);
});
