import { useState } from "react";
import { colors } from "@/theme";
import { FormInput, onChangeWithRulesExternal } from "@/ui";
import { Example, longTitle } from "../Example";

function Fields({ color, bgColor }: { color?: string; bgColor?: string }) {
  const [values, setValues] = useState<Record<string, string>>({ login: "", password: "", name: "Ada" });
  const set = (name: string, value: string) => setValues((known) => ({ ...known, [name]: value }));
  const field = { color, bgColor, iconColor: color };
  return (
    <>
      <FormInput
        {...field}
        name="login"
        placeholder="Email address"
        value={values.login}
        onChangeText={onChangeWithRulesExternal("login", "noSpace")(values, set)}
      />
      <FormInput
        {...field}
        placeholder="Password"
        secureTextEntry
        passwordToggle
        value={values.password}
        onChangeText={(text) => set("password", text)}
      />
      <FormInput
        {...field}
        placeholder="First name"
        startWrapperFocused
        value={values.name}
        onChangeText={(text) => set("name", text)}
      />
      <FormInput {...field} placeholder="With an error" error="Required" />
      <FormInput {...field} placeholder={longTitle} />
    </>
  );
}

export function FormExamples() {
  return (
    <>
      <Example title="FormInput on a dark ground" dark>
        <Fields />
      </Example>
      <Example title="FormInput on a light ground">
        <Fields color="#2B2D42" bgColor={colors.white} />
      </Example>
    </>
  );
}
