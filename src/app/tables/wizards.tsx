import {
  AddProductScreenInformations,
  AddProductScreenSelect,
  AddProductScreenSelectRound2,
  AddProductScreenSmartConfig,
  AddProductStack,
  KavelaAddProductStepWifi,
  WeatherWizard,
} from "@/features/addProduct/pages";
import { AddQrBasicStack } from "@/features/doorBell/pages";
import { AddDoorKeeperStack } from "@/features/doorPhone/pages";
import { AddMotorStack } from "@/features/gateMotor/pages";
import { AddEzspBluetoothStack, WirePilotStack } from "@/features/heating/pages";
import { AddOrbelleStack } from "@/features/homeGateway/pages";
import { AddMagicStack, BluetoothTestStack, ThermostatStack } from "@/features/thermostat/pages";
import type { RouteTable } from "@/shell/navigation/routes";

/**
 * Every screen of the add-product area by its route. The catalogue finds a product's wizard under "Add" and the
 * product's id.
 */
export const addProductRoutes: RouteTable = {
  AddWirepilotEZSP: WirePilotStack,
  AddBoilerEZSP: WirePilotStack,
  AddEzspBluetooth: AddEzspBluetoothStack,
  AddQVN_438101: AddMotorStack,
  AddQVN_438102: AddMotorStack,
  AddQVN_438103: AddMotorStack,
  AddQVN_MOTOR: AddMotorStack,
  AddThermostat: ThermostatStack,
  AddORBELLE: AddOrbelleStack,
  AddBluetoothMagic: BluetoothTestStack,
  AddGW_THERMOSTAT: AddMagicStack,
  AddGenericProduct: AddProductScreenSelect,
  SelectProductRound2: AddProductScreenSelectRound2,
  AddProductInfos: AddProductScreenInformations,
  AddProductWifi: KavelaAddProductStepWifi,
  AddProductSmartConfig: AddProductScreenSmartConfig,
  AddWeather: WeatherWizard,
  AddDoorKeeper: AddDoorKeeperStack,
  AddQrBasic: AddQrBasicStack,
};

/** The catalogue of products, and the wizards that it leads to. */
export const AddProductArea = () => <AddProductStack routes={addProductRoutes} />;
