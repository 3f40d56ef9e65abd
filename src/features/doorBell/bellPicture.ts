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

/** Resolves to the household's photo for its door bell, or to the usual one; to `undefined` if the cloud didn't say. */
async function readPhoto(itemId: AnyId): Promise<ImageSourcePropType | undefined> {
  const result = await Api.getObjectFiles(itemId);
  if (!succeeded(result)) return undefined;
  const uri = ((result.res ?? []) as StoredFile[]).find(({ filename }) => filename === "photo")?.url;
  return uri ? { uri } : defaultDoorBellPhoto;
}

/** Loads the photo whenever `getImage` is called. */
export function useBellPicture(itemId: AnyId) {
  const [image, setImage] = useState<ImageSourcePropType>();
  const [requests, setRequests] = useState(0);
  useEffect(() => {
    if (!requests) return undefined;
    let isWanted = true;
    readPhoto(itemId).then(
      (found) => isWanted && setImage((known) => found ?? known ?? defaultDoorBellPhoto),
    );
    return () => {
      isWanted = false;
    };
  }, [itemId, requests]);
  return { image, getImage: useCallback(() => setRequests((count) => count + 1), []) };
}
