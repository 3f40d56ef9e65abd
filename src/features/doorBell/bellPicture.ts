import { useCallback, useEffect, useState } from "react";
import type { ImageSourcePropType } from "react-native";
import { Api } from "@/cloud/Api";
import { succeeded } from "@/cloud/results";
import { defaultDoorBellPhoto } from "@/icons";
import type { AnyId } from "@/records/types";

interface StoredFile {
  filename?: string;
  url?: string;
}

/** Address of the photo that the household gave its door bell; "default" when there is none. */
export async function fillSnapshot(itemId: AnyId): Promise<string> {
  const result = await Api.getObjectFiles(itemId);
  const files = succeeded(result) ? ((result.res ?? []) as StoredFile[]) : [];
  return files.find(({ filename }) => filename === "photo")?.url ?? "default";
}

export async function getImage(itemId: AnyId): Promise<ImageSourcePropType> {
  const uri = await fillSnapshot(itemId);
  return uri === "default" ? defaultDoorBellPhoto : { uri };
}

/** The photo, once `getImage` has been called, and again after each call. */
export function useBellPicture(itemId: AnyId) {
  const [image, setImage] = useState<ImageSourcePropType>();
  const [wanted, setWanted] = useState(0);
  useEffect(() => {
    if (!wanted) return undefined;
    let isWanted = true;
    getImage(itemId).then((found) => isWanted && setImage(found));
    return () => {
      isWanted = false;
    };
  }, [itemId, wanted]);
  return { image, getImage: useCallback(() => setWanted((count) => count + 1), []) };
}
