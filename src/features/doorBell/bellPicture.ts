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

/** The photo that the household gave its door bell, or the usual one. Nothing when the cloud didn't say. */
async function readPhoto(itemId: AnyId): Promise<ImageSourcePropType | undefined> {
  const result = await Api.getObjectFiles(itemId);
  if (!succeeded(result)) return undefined;
  const uri = ((result.res ?? []) as StoredFile[]).find(({ filename }) => filename === "photo")?.url;
  return uri ? { uri } : defaultDoorBellPhoto;
}

/** The photo, once `getImage` has been called, and again after each call. */
export function useBellPicture(itemId: AnyId) {
  const [image, setImage] = useState<ImageSourcePropType>();
  const [wanted, setWanted] = useState(0);
  useEffect(() => {
    if (!wanted) return undefined;
    let isWanted = true;
    readPhoto(itemId).then(
      (found) => isWanted && setImage((known) => found ?? known ?? defaultDoorBellPhoto),
    );
    return () => {
      isWanted = false;
    };
  }, [itemId, wanted]);
  return { image, getImage: useCallback(() => setWanted((count) => count + 1), []) };
}
