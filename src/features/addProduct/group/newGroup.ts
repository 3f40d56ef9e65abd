import { Api } from "@/cloud/Api";
import type { Creation } from "@/cloud/commands/createOnce";
import type { RecordId } from "@/records/types";
import { getObjectByName } from "@/store/selectors";

export const newGroup = (name: string, members: readonly RecordId[]): Creation => ({
  subject: `group ${name}`,
  send: () => Api.createAGroup(name),
  find(state) {
    const found = getObjectByName(state, name);
    // A group that has members was made by another phone.
    return found?.typeName === "composite" && !found.components?.length ? found : undefined;
  },
  complete: (id) => Api.modifyAGroup(id, `[${members.join(",")}]`),
});
