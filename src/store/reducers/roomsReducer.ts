import type { AppAction } from "../actions";
import type { RoomsState } from "../state";

const initialState: RoomsState = {};

export function roomsReducer(state: RoomsState = initialState, action: AppAction): RoomsState {
  if (action.type !== "ROOMS::FILL") return state;
  const { entities, result } = action.payload.rooms;
  return { entities: entities.rooms, arr: result };
}
