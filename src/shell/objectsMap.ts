import { Api } from "@/cloud/Api";
import { getServer } from "@/cloud/credentials";
import { type RestResult, succeeded } from "@/cloud/results";
import { AppConfig } from "@/config/AppConfig";
import { findEntry } from "@/config/findEntry";

/** Maps the cloud's types of devices to the types as which the app shows them. */
export interface ObjectsMap {
  products?: Record<string, { mapTo?: string } | undefined>;
}

/** Used until the cloud's own map is read. The "Nope_" rows match no type: those modules keep their own type. */
export const fallbackObjectsMap: ObjectsMap = {
  products: {
    SwitchEzsp: { mapTo: "KavelaPlugIn" },
    Nope_EzspBoiler: { mapTo: "KavelaBoiler" },
    EzspHeater: { mapTo: "KavelaHeater" },
    Nope_EzspWirePilot: { mapTo: "KavelaWirePilot" },
    EnOceanLight: { mapTo: "KavelaPlugIn" },
    EnOceanSwitch: { mapTo: "KavelaPlugIn" },
    Rolling_Shutter_Ezsp: { mapTo: "KavelaModuleShutter" },
    LightEzsp: { mapTo: "KavelaLight" },
  },
};

/** Keeps what can be read of the cloud's map. */
function toObjectsMap(body: unknown): ObjectsMap {
  const { products } = (body ?? {}) as { products?: unknown };
  const entries = Object.entries((products ?? {}) as Record<string, { mapTo?: unknown } | null>);
  return {
    products: Object.fromEntries(
      entries.flatMap(([name, entry]) => {
        const mapTo = entry?.mapTo;
        return typeof mapTo === "string" ? [[name, { mapTo }]] : [];
      }),
    ),
  };
}

/** Resolves to the cloud's map of types, or to `undefined` if it can't be read. */
export async function readObjectsMap(): Promise<ObjectsMap | undefined> {
  const result = await getConfigFromServer();
  return succeeded(result) ? toObjectsMap(result.res) : undefined;
}

/** Reads the map of types from the server that the tester has chosen, or the usual one. Never rejects. */
export async function getConfigFromServer(): Promise<RestResult<ObjectsMap> | false> {
  const server = (await getServer()) || AppConfig.SERVER_URL;
  const result = await Api.getExternalFile<ObjectsMap>(`${server}/download/distantConfig.json`);
  return result && { errCode: result.errCode, res: result.res?.data };
}

export function mapObjectType(map: ObjectsMap, typeName: string): string {
  return findEntry(map.products ?? {}, typeName)?.mapTo ?? typeName;
}
