import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet, TextInput, View } from "react-native";
import { serverAddress } from "@/cloud/credentials";
import { AppConfig } from "@/config/AppConfig";
import { Pressable } from "@/platform/press";
import { brandConfig, colors, fontSizes, space, Text, useTheme } from "@/theme";
import { isCustomServer } from "./useServerChoice";

interface ServerSelectorProps {
  selectedServerIndex: number;
  onSelectServer: (index: number) => void;
  /** Called with the custom address: first the server in use, then whatever is typed. */
  customServerHandler?: (address: string) => void;
}

const { multiServers } = AppConfig;

export function ServerSelector({
  selectedServerIndex,
  onSelectServer,
  customServerHandler,
}: ServerSelectorProps) {
  const { theme } = useTheme();
  const [address, setAddress] = useState("");

  const change = (text: string) => {
    setAddress(text);
    customServerHandler?.(text);
  };
  const showServerInUse = useEffectEvent(change);
  useEffect(() => {
    serverAddress().then(showServerInUse);
  }, []);

  return (
    <View style={[styles.box, { backgroundColor: theme.primary_dark }]}>
      <View style={styles.row} role="radiogroup">
        {multiServers.map(({ label }, index) => {
          const isSelected = index === selectedServerIndex;
          return (
            <Pressable
              key={label}
              role="radio"
              aria-checked={isSelected}
              onPress={() => onSelectServer(index)}
              style={[styles.choice, isSelected && styles.selected]}
            >
              <Text style={[styles.label, isSelected && styles.selectedLabel]}>{label}</Text>
            </Pressable>
          );
        })}
      </View>
      {isCustomServer(selectedServerIndex) && (
        <TextInput
          allowFontScaling={false}
          value={address}
          onChangeText={change}
          onBlur={() => customServerHandler?.(address)}
          placeholder="Enter custom URL"
          aria-label="Enter custom URL"
          autoCapitalize="none"
          autoCorrect={false}
          keyboardType="url"
          style={styles.address}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { padding: space.s, gap: space.s },
  row: { flexDirection: "row", flexWrap: "wrap" },
  choice: {
    minWidth: `${100 / multiServers.length}%`,
    minHeight: 44,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 8,
  },
  selected: { backgroundColor: "yellow" },
  label: { color: colors.white, textAlign: "center" },
  selectedLabel: { color: colors.black },
  address: {
    height: 44,
    paddingHorizontal: space.m,
    borderRadius: 8,
    backgroundColor: colors.white,
    color: colors.black,
    fontFamily: brandConfig.fontName,
    fontSize: fontSizes.label,
  },
});
