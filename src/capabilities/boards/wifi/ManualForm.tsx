import { useState } from "react";
import { View } from "react-native";
import { colors } from "@/theme";
import { Button, FormInput, useOnceDrawn } from "@/ui";

/** A network that no scan shows, typed by hand. */
export function ManualForm({ onValidate }: { onValidate: (ssid: string, password: string) => void }) {
  const [ssid, setSsid] = useState("");
  const [password, setPassword] = useState("");
  const plain = {
    autoCapitalize: "none",
    autoCorrect: false,
    color: colors.black,
    bgColor: colors.white,
  } as const;
  return (
    <View>
      <FormInput name="ssid" placeholder="ssid" value={ssid} onChangeText={setSsid} {...plain} />
      <FormInput
        name="password"
        placeholder="password"
        secureTextEntry
        value={password}
        onChangeText={setPassword}
        {...plain}
      />
      <Button title="test manual" onPress={useOnceDrawn(() => onValidate(ssid, password))} />
    </View>
  );
}
