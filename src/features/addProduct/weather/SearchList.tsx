import { useState } from "react";
import { useTranslation } from "react-i18next";
import { FlatList, StyleSheet, View } from "react-native";
import { Illustration } from "@/icons";
import { Pressable } from "@/platform/press";
import { colors, fontSizes, space, Text, useTheme } from "@/theme";
import { FormInput, P, TryAgain, Waiting } from "@/ui";
import { findPlaces, SHORTEST_SEARCH } from "./findPlaces";
import { usePlaces, type WeatherPlace } from "./usePlaces";

interface SearchListProps {
  /** Path of the static file that holds the entries. */
  endpoint: string;
  placeHolder: string;
  onSelect: (place: WeatherPlace) => void;
}

/** A search field over the places of one country. */
export function SearchList({ endpoint, placeHolder, onSelect }: SearchListProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const { places, reload } = usePlaces(endpoint);
  const [text, setText] = useState("");

  const renderPlace = ({ item }: { item: WeatherPlace }) => (
    <Pressable
      role="button"
      onPress={() => onSelect(item)}
      style={({ pressed }) => [
        styles.place,
        { borderBottomColor: theme.neutral_light },
        pressed && { backgroundColor: theme.primary_1_lighter },
      ]}
    >
      <Text style={[styles.placeName, { color: theme.onBody }]}>{item.text}</Text>
    </Pressable>
  );

  const renderResults = () => {
    if (places === "loading") return <Waiting />;
    if (places === "failed") {
      return <TryAgain text={t("addProduct:PLACES_NOT_LOADED")} onPress={reload} />;
    }
    if (places.length === 0) return <P centered>{t("addProduct:NO_PLACES_IN_COUNTRY")}</P>;
    return (
      <FlatList
        data={findPlaces(places, text)}
        keyExtractor={({ id }) => String(id)}
        renderItem={renderPlace}
        keyboardShouldPersistTaps="handled"
        ListEmptyComponent={
          text.length < SHORTEST_SEARCH ? (
            <View style={styles.picture}>
              <Illustration name="weather" />
            </View>
          ) : (
            <P centered>{t("addProduct:NO_PLACE_FOUND")}</P>
          )
        }
      />
    );
  };

  return (
    <View style={styles.page}>
      <FormInput
        value={text}
        onChangeText={setText}
        placeholder={placeHolder}
        color={theme.onBody}
        bgColor={colors.white}
        returnKeyType="search"
        inputContainerStyle={styles.field}
      />
      {renderResults()}
    </View>
  );
}

const styles = StyleSheet.create({
  // Leaves some places in sight above a keyboard.
  page: { flex: 1, minHeight: 200, padding: space.xl, paddingBottom: 0 },
  field: { marginBottom: space.l },
  place: { minHeight: 52, justifyContent: "center", paddingHorizontal: space.s, borderBottomWidth: 1 },
  placeName: { fontSize: fontSizes.label },
  picture: { height: 200, marginTop: space.xl },
});
