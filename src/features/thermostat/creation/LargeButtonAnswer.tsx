/*
 * Draws one answer as a button whose colours swap with the selection: white on the dark ground
 * once chosen, dark without that ground before. A press hands the answer's value and index to the
 * list.
 */
import { colors } from "@/theme";
import { type AnswerRendererProps, Button } from "@/ui";

const COLOR = "#494B6F";

/** An answer as wide as the page. */
export function LargeButtonAnswer<Value>({
  label,
  icon,
  response,
  index,
  isSelected,
  onAnswerSelect,
}: AnswerRendererProps<Value>) {
  return (
    <Button
      title={label}
      icon={icon}
      isChosen={isSelected}
      altStyle={!isSelected}
      bgColor={isSelected ? COLOR : undefined}
      titleColor={isSelected ? colors.white : COLOR}
      onPress={() => onAnswerSelect(response, index)}
    />
  );
}
