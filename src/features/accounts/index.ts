export { AuthStack } from "./signedOut/AuthStack";
