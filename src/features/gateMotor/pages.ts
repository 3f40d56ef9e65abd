export { ErrorScreen } from "./errors/ErrorScreen";
export { AddMotorStack } from "./installation/AddMotorStack";
export { MotorAutoLearnStack } from "./installation/autoLearn/MotorAutoLearnStack";
