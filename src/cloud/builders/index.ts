export * from "./creating";
export { addGateway, deleteGateway, findGatewayWithKey } from "./gateways";
export * from "./reading";
export * from "./schedulerTasks";
export * from "./updating";
