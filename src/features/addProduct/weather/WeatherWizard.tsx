import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { shallowEqual } from "react-redux";
import { chooseCity, leaveCities } from "@/capabilities/scheduling/pages";
import { useCreationStage } from "@/device/creation/useCreation";
import { tellFailure } from "@/shell/tellFailure";
import { useAppSelector } from "@/store/hooks";
import { getFormerCities } from "@/store/selectors";
import { space, useTheme } from "@/theme";
import { AddProductPage } from "../AddProductPage";
import { CountryPicker, getFlag } from "./CountryPicker";
import { countryRegionTable, type RegionCode } from "./countryRegionTable";
import { SearchList } from "./SearchList";
import type { WeatherPlace } from "./usePlaces";
import { WeatherStep } from "./WeatherStep";

/** Sets the city of the home, whose weather and sun its automations follow. */
export function WeatherWizard() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useNavigation();
  const [country, setCountry] = useState<RegionCode>("FR");
  const [isPickerShown, showPicker] = useState(false);
  const [place, setPlace] = useState<WeatherPlace>();
  const { id = "", text: name = "" } = place ?? {};
  const { stage, create, startOver } = useCreationStage(() => chooseCity(name, id));
  const isCreating = stage === "request";

  // A home with two cities keeps the newer one.
  const former = useAppSelector(getFormerCities, shallowEqual);
  useFocusEffect(
    useCallback(() => {
      if (former.length > 0) leaveCities();
    }, [former]),
  );

  const chooseCountry = (code: RegionCode) => {
    setCountry(code);
    showPicker(false);
  };
  const chooseAnother = () => {
    setPlace(undefined);
    startOver();
  };
  const tryCreating = async () => {
    if ((await create()) === "failed") tellFailure();
  };

  const flagButton = {
    svgr: <View style={styles.flag}>{getFlag(country, 32)}</View>,
    action: () => showPicker(!isPickerShown),
    accessibilityLabel: countryRegionTable[country],
  };

  return (
    <AddProductPage title={t("addProduct:ADD_WEATHER")} headerButtons={[flagButton]}>
      {!place && (
        <>
          {isPickerShown && (
            <View style={[styles.countries, { backgroundColor: theme.primary_2_lighter }]}>
              <ScrollView contentContainerStyle={styles.flags} keyboardShouldPersistTaps="handled">
                <CountryPicker callback={chooseCountry} />
              </ScrollView>
            </View>
          )}
          <SearchList
            endpoint={`weather/weather_codes_${country}`}
            placeHolder={t("addProduct:ADD_WEATHER_SEARCH_PLACEHOLDER")}
            onSelect={setPlace}
          />
        </>
      )}
      {place && stage !== "created" && stage !== "object_exists" && (
        <WeatherStep
          picture="weather"
          text={t("addProduct:ADD_WEATHER_POINT_SELECTED", { name })}
          buttons={[
            { title: t("CANCEL"), altStyle: true, disabled: isCreating, onPress: chooseAnother },
            { title: t("CREATE"), disabled: isCreating, onPress: tryCreating },
          ]}
        />
      )}
      {stage === "created" && (
        <WeatherStep
          picture="success"
          text={t("addProduct:WEATHER_OBJECT_CREATED", { name })}
          buttons={[{ title: t("CLOSE"), onPress: navigation.goBack }]}
        />
      )}
      {stage === "object_exists" && (
        <WeatherStep
          picture="weather"
          text={t("addProduct:WEATHER_OBJECT_ALREADY_EXISTS", { name })}
          buttons={[{ title: t("addProduct:WEATHER_OBJECT_ADD_AGAIN"), onPress: chooseAnother }]}
        />
      )}
    </AddProductPage>
  );
}

const styles = StyleSheet.create({
  // The flag is wider than the header's icons: this aligns their right edges.
  flag: { marginLeft: -space.s },
  countries: { maxHeight: "50%", flexShrink: 1 },
  flags: { padding: space.xl },
});
