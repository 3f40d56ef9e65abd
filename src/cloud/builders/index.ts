export * from "../loading/reading";
export * from "./creating";
export { addGateway, deleteGateway, findGatewayWithKey } from "./gateways";
export * from "./schedulerTasks";
export * from "./updating";
