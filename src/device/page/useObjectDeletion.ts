import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useRef } from "react";
import type { RecordId } from "@/records/types";
import type { Navigation } from "@/shell/navigation/routes";
import { appState } from "@/store/appStore";
import { getObjectById } from "@/store/selectors";
import { deleteDevice } from "../commands/deleteDevice";
import { useDeletionQuestion } from "./useDeletionQuestion";

/**
 * Returns a function that asks whether to delete the device of the page, and then does so. The page's route names the
 * device in `itemId`. `gateway`: the device's own gateway record, if it has joined the home as a gateway.
 */
export function useObjectDeletion(gateway?: RecordId): () => void {
  const confirmDeletion = useDeletionQuestion();
  const navigation = useNavigation<Navigation>();
  const { params } = useRoute<RouteProp<{ page: { itemId: RecordId } }, "page">>();
  const deletion = useRef<(() => void) | undefined>(undefined);

  // Deleted only when the page has gone, because it still shows the device while it slides away.
  useEffect(() => () => deletion.current?.(), []);

  const ask = async () => {
    if (!(await confirmDeletion({ id: params.itemId, gateway }))) return;
    const id = getObjectById(appState(), params.itemId)?.id;
    if (id !== undefined) deletion.current = () => void deleteDevice(id, gateway);
    navigation.navigate("productsScreen");
  };
  return () => void ask();
}
