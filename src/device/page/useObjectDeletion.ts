import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { deleteDevice } from "../commands/deleteDevice";
import { useDeletionQuestion } from "./useDeletionQuestion";

/**
 * Gives a function that asks whether to delete the device of the page, whose route names it in `itemId`, and then does
 * so. `gateway`: the one as which the device has joined the home.
 */
export function useObjectDeletion(gateway?: RecordId): () => void {
  const isConfirmed = useDeletionQuestion();
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ page: { itemId: RecordId } }, "page">>();
  const condemned = useRef<(() => void) | undefined>(undefined);

  // Not before the page has gone, which still shows the device while it slides away.
  useEffect(() => () => condemned.current?.(), []);

  const ask = async () => {
    if (!(await isConfirmed({ id: params.itemId, gateway }))) return;
    const id = getObjectById(appState(), params.itemId)?.id;
    if (id !== undefined) condemned.current = () => void deleteDevice(id, gateway);
    navigation.navigate("productsScreen");
  };
  return () => void ask();
}
