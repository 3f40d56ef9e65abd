export { gateMotor, gateMotorToConnect } from "./kind";
