export { useStep } from "@/shell/navigation/useStep";
