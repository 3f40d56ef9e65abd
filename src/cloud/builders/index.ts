export * from "./creating";
export * from "./reading";
export * from "./schedulerTasks";
export * from "./updating";
