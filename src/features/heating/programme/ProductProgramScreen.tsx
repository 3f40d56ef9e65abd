import type { ComponentType } from "react";
import { ScrollView } from "react-native";
import { findEntry } from "@/config/findEntry";
import { deviceTables } from "@/device/deviceTables";
import { useAppGlobal } from "@/shell/AppContext";
import type { RouteOf } from "@/shell/navigation/routes";
import { useAppSelector } from "@/store/hooks";
import { getObjectById } from "@/store/selectors";
import { useTheme } from "@/theme";
import { Page, PageHeader } from "@/ui";
import { TypeHeaterProgram, type TypeHeaterProgramProps } from "./TypeHeaterProgram";

/** The programme's screen by type name. */
const objectPrograms: Record<string, ComponentType<TypeHeaterProgramProps>> = {
  KavelaBoiler: TypeHeaterProgram,
  KavelaHeater: TypeHeaterProgram,
  KavelaWirePilot: TypeHeaterProgram,
  kavela_thermostat: TypeHeaterProgram,
};

/** The weekly programme of a heating device or a thermostat application. */
export function ProductProgramScreen({ route: { params } }: { route: RouteOf<"ProductProgram"> }) {
  const { baseColors } = useTheme();
  const { getObjectMapped } = useAppGlobal();
  const { itemId, type } = params;
  const record = useAppSelector((state) => getObjectById(state, itemId));
  const ownType = type ?? record?.typeName ?? "";
  // Only the cloud's map of types tells that some devices are heaters.
  const typeName = getObjectMapped(record?.typeName === "composite" ? (record.uniType ?? ownType) : ownType);
  const Program = findEntry(objectPrograms, typeName, record?.className);
  const Details = findEntry(deviceTables.details, typeName, record?.className);
  return (
    <Page style={{ backgroundColor: baseColors.bgColor }}>
      {Program ? (
        <Program itemId={itemId} typeName={typeName} />
      ) : (
        <>
          <PageHeader title={record?.name} themeDependency style={{ minHeight: 0 }} />
          <ScrollView>{Details && <Details itemId={itemId} typeName={typeName} />}</ScrollView>
        </>
      )}
    </Page>
  );
}
