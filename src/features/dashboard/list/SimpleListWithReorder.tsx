import { useCallback, useEffect, useRef } from "react";
import { type FlatList, Pressable, StyleSheet } from "react-native";
import ReorderableList, { reorderItems, useReorderableDrag } from "react-native-reorderable-list";
import type { RecordId } from "@/cloud/types";
import { focusAddedProduct } from "@/store/actions";
import { useAppDispatch } from "@/store/hooks";
import { PureItemRender } from "../card/PureItemRender";
import { MaintenanceStickyView } from "../maintenance/MaintenanceStickyView";

const LONG_PRESS = 2000;

interface SimpleListWithReorderProps {
  /** The devices in the order to show. */
  source: RecordId[];
  onReorder: (ids: RecordId[]) => void;
  /** Returns to the top of the list, where new products stand. */
  productJustAdded?: boolean;
}

const keyOf = (id: RecordId) => `key_${id}`;

function Row({ itemId }: { itemId: RecordId }) {
  const drag = useReorderableDrag();
  return (
    <Pressable
      onLongPress={drag}
      delayLongPress={LONG_PRESS}
      android_disableSound
      accessible={false}
      focusable={false}
      style={styles.row}
    >
      <PureItemRender itemId={itemId} />
    </Pressable>
  );
}

const renderRow = ({ item }: { item: RecordId }) => <Row itemId={item} />;

/** Device cards that a long press and a drag put in another order. */
export function SimpleListWithReorder({ source, onReorder, productJustAdded }: SimpleListWithReorderProps) {
  const dispatch = useAppDispatch();
  const list = useRef<FlatList<RecordId>>(null);

  useEffect(() => {
    if (!productJustAdded) return;
    list.current?.scrollToOffset({ offset: 0 });
    dispatch(focusAddedProduct(false));
  }, [productJustAdded, dispatch]);

  const drop = useCallback(
    ({ from, to }: { from: number; to: number }) => onReorder(reorderItems(source, from, to)),
    [source, onReorder],
  );

  return (
    <ReorderableList
      ref={list}
      data={source}
      keyExtractor={keyOf}
      renderItem={renderRow}
      onReorder={drop}
      ListHeaderComponent={MaintenanceStickyView}
      showsVerticalScrollIndicator={false}
      initialNumToRender={6}
      windowSize={7}
    />
  );
}

const styles = StyleSheet.create({
  row: { cursor: "auto" },
});
