import { normaliseNotifications } from "./normaliseNotifications";
import { normaliseObjectsVelta } from "./normaliseObjects";
import { idOfUri } from "./recordId";
import { emptyMap } from "./serverMap";
import type { NormalisedRooms, Reference, Room } from "./types";

export interface ServerRoom extends Omit<Room, "objects"> {
  objects?: Reference[];
}

export function normaliseRooms(rooms: ServerRoom[]): {
  rooms: NormalisedRooms;
  objects: Record<string, Reference>;
} {
  const objects = emptyMap<Reference>();
  const entities = { rooms: emptyMap<Room>(), objects };
  for (const room of rooms) {
    const references = Array.isArray(room.objects) ? room.objects.filter((reference) => reference?.uri) : [];
    const ids = references.map((reference) => {
      const id = idOfUri(reference.uri);
      objects[id] = reference;
      return id;
    });
    entities.rooms[room.id] = { ...room, objects: ids };
  }
  return { rooms: { entities, result: rooms.map(({ id }) => id) }, objects };
}

export { normaliseNotifications, normaliseObjectsVelta };
export const Normalise = { normaliseObjectsVelta, normaliseRooms, normaliseNotifications };
