import { useFocusEffect, useNavigation } from "@react-navigation/native";
import { useCallback, useState } from "react";
import { useTranslation } from "react-i18next";
import { ScrollView, StyleSheet, View } from "react-native";
import { shallowEqual } from "react-redux";
import { chooseCity, leaveCity } from "@/capabilities/scheduling/pages";
import { Api } from "@/cloud/Api";
import { createOnce } from "@/cloud/commands/createOnce";
import { tellFailure } from "@/shell/tellFailure";
import { useAppSelector } from "@/store/hooks";
import { getCity, getFormerCities } from "@/store/selectors";
import { space, useTheme } from "@/theme";
import { AddProductPage } from "../AddProductPage";
import { CountryPicker, getFlag } from "./CountryPicker";
import { countryRegionTable, type RegionCode } from "./countryRegionTable";
import { SearchList } from "./SearchList";
import type { WeatherPlace } from "./usePlaces";
import { WeatherStep } from "./WeatherStep";

type Step = "start" | "selected" | "created" | "exists";

/** Sets the city of the home, whose weather and sun its automations follow. */
export function WeatherWizard() {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useNavigation();
  const [step, setStep] = useState<Step>("start");
  const [country, setCountry] = useState<RegionCode>("FR");
  const [isPickerShown, showPicker] = useState(false);
  const [place, setPlace] = useState<WeatherPlace>({ id: "", text: "" });
  const [isCreating, setCreating] = useState(false);
  const name = place.text;

  // Whoever has two cities keeps the newer one.
  const former = useAppSelector(getFormerCities, shallowEqual);
  useFocusEffect(
    useCallback(() => {
      for (const id of former) leaveCity(id);
    }, [former]),
  );

  const chooseCountry = (code: RegionCode) => {
    setCountry(code);
    showPicker(false);
  };
  const choosePlace = (chosen: WeatherPlace) => {
    setPlace(chosen);
    setStep("selected");
  };
  const create = async () => {
    setCreating(true);
    const outcome = await chooseCity(name, () =>
      createOnce(
        `city ${place.id}`,
        () => Api.createWeatherObject(name, place.id),
        (state) => (getCity(state)?.name === name ? getCity(state) : undefined),
      ),
    );
    setCreating(false);
    if (outcome === "failed") tellFailure();
    else setStep(outcome);
  };

  const flagButton = {
    svgr: getFlag(country, 32),
    action: () => showPicker(!isPickerShown),
    accessibilityLabel: countryRegionTable[country],
  };

  return (
    <AddProductPage title={t("addProduct:ADD_WEATHER")} headerButtons={[flagButton]}>
      {step === "start" && (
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
            onSelect={choosePlace}
          />
        </>
      )}
      {step === "selected" && (
        <WeatherStep
          picture="weather"
          text={t("addProduct:ADD_WEATHER_POINT_SELECTED", { name })}
          buttons={[
            { title: t("CANCEL"), altStyle: true, disabled: isCreating, onPress: () => setStep("start") },
            { title: t("CREATE"), disabled: isCreating, onPress: create },
          ]}
        />
      )}
      {step === "created" && (
        <WeatherStep
          picture="success"
          text={t("addProduct:WEATHER_OBJECT_CREATED", { name })}
          buttons={[{ title: t("CLOSE"), onPress: navigation.goBack }]}
        />
      )}
      {step === "exists" && (
        <WeatherStep
          picture="weather"
          text={t("addProduct:WEATHER_OBJECT_ALREADY_EXISTS", { name })}
          buttons={[{ title: t("addProduct:WEATHER_OBJECT_ADD_AGAIN"), onPress: () => setStep("start") }]}
        />
      )}
    </AddProductPage>
  );
}

const styles = StyleSheet.create({
  countries: { maxHeight: "50%" },
  flags: { padding: space.xl },
});
