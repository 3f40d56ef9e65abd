export { MotorAutoLearnStack } from "./autoLearn/MotorAutoLearnStack";
