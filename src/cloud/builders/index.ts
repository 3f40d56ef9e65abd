export { injectStore as injectStoreInObjectsApi } from "../injectedStore";
export * from "./creating";
export * from "./reading";
export * from "./schedulerTasks";
export * from "./updating";
