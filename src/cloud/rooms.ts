import { normaliseRooms, type ServerRoom } from "@/records/normalise";
import type { ListBody } from "@/records/types";
import { plainAction } from "@/store/actions";
import { appStore } from "./injectedStore";
import * as objectService from "./objectService";
import { codeOf, succeeded } from "./results";

export async function getRooms(): Promise<{ errCode: number }> {
  const result = await objectService.get<ListBody<ServerRoom>>("room", undefined, "all");
  const content = succeeded(result) ? result.res?.data?.content : undefined;
  if (content) {
    const { rooms } = normaliseRooms(content.map(({ resource }) => resource));
    appStore().dispatch(plainAction("ROOMS::FILL", { rooms }));
  }
  return { errCode: codeOf(result) };
}
