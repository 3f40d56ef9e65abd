export { TypeDoorKeeper } from "./TypeDoorKeeper";
