import { SafeAreaView } from "react-native-safe-area-context";

/** Lets a white page reach down behind the phone's own bar. */
export const PageFoot = () => <SafeAreaView edges={["bottom"]} style={{ backgroundColor: "white" }} />;
