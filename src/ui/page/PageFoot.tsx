import { SafeAreaView } from "react-native-safe-area-context";
import { colors } from "@/theme";

/** Lets a white page reach down behind the phone's own bar. */
export const PageFoot = () => <SafeAreaView edges={["bottom"]} style={{ backgroundColor: colors.white }} />;
