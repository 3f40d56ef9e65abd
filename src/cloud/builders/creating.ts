import { objectPairingInfos } from "@/config/products";
import type { AnyId, Parameter } from "@/records/types";
import { appState } from "@/store/appStore";
import * as objectService from "../objectService";
import { succeeded } from "../results";
import { dataGetKavelaGateway } from "./kavelaGateway";

/** What the catalogue knows of a radio product. */
interface PairedProduct {
  kavelaType: string;
  numericSubtype?: number;
}

const SYSTEM = { name: "System" };

export const createObject = (body: object) => objectService.add("object", body);

export const createWeatherObject = (place: string, locationId: AnyId) =>
  createObject({ gw: SYSTEM, typeName: "WeatherSupport", realName: `id-${locationId}`, name: place });

export const createQrCodeVDP = (name: string, bellId: string) =>
  createObject({ typeName: "VDoorBell", realName: `access/vdp/${bellId}`, name });

/** Some catalogue entries stand for several modules, which their subtype tells apart. */
function pairingInfosOf({ kavelaType, numericSubtype }: PairedProduct): { type?: string; subtype?: string } {
  const infos = objectPairingInfos as Record<
    string,
    { productName?: string; type?: string; subtype?: string; subtypeNumber?: number }
  >;
  const byProductName = () =>
    Object.values(infos).find(
      ({ productName, subtypeNumber }) => productName === kavelaType && subtypeNumber === numericSubtype,
    );
  return infos[kavelaType] ?? byProductName() ?? {};
}

export function pairingObject(deviceId: AnyId, product: PairedProduct, name: string) {
  const { type, subtype } = pairingInfosOf(product);
  return createObject({
    gw: { name: dataGetKavelaGateway(appState()) },
    name,
    realName: { id: deviceId, type, subtype },
    typeName: "io/kavela",
  });
}

/** A scenario is never changed in place: it is deleted and created anew. */
export function createScenario(_objectId: AnyId, scenarioName: string, scriptActions: object[]) {
  const name = scenarioName.replaceAll(" ", "/");
  return createObject({ gw: SYSTEM, typeName: "Associations", realName: name, name, scriptActions });
}

async function createApplication(appName: string, body: object) {
  const apps = await objectService.apps();
  if (!succeeded(apps)) return apps;
  const definition = apps.data?.findLast(({ resource }) => resource.name === appName);
  return createObject({
    typeName: "application",
    ...body,
    appName,
    appVersion: definition?.resource.version,
  });
}

/** `control` is the probe's id when the probe has a set point, otherwise `false`. */
export function createThermostatApplication(
  name: string,
  probeId: AnyId,
  control: AnyId | false,
  heaterIds: unknown,
  delay: AnyId,
) {
  const parameters: Parameter[] = [
    { name: "probe_id", value: String(probeId) },
    { name: "delay", value: String(delay) },
    { name: "heater_ids", value: heaterIds },
  ];
  if (control !== false) parameters.push({ name: "control_id", value: String(probeId) });
  return createApplication("Régulation_de_température", { gw: SYSTEM, name, realName: name, parameters });
}

export const createPemblyThermostatApplication = ({ name }: { name: string }) =>
  createApplication("Thermostat", { realName: name, name });

export const createAGroup = (name: string) =>
  createObject({
    gw: SYSTEM,
    typeName: "composite",
    realName: `${name.replace(" ", "_")}_realName`,
    name,
  });
