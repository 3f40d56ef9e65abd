/** Under which type the app shows the devices of other makers and of the radio modules. */
export const distantConfiguration = {
  products: {
    SwitchEzsp: { mapTo: "KavelaPlugIn" },
    EzspHeater: { mapTo: "KavelaHeater" },
    EnOceanLight: { mapTo: "KavelaPlugIn" },
    EnOceanSwitch: { mapTo: "KavelaPlugIn" },
    Rolling_Shutter_Ezsp: { mapTo: "KavelaModuleShutter" },
    LightEzsp: { mapTo: "KavelaLight" },
  },
};
