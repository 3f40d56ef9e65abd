import { colors } from "@/theme";
import { type AnswerRendererProps, Button } from "@/ui";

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
      bgColor={isSelected ? colors.indigo : undefined}
      titleColor={isSelected ? colors.white : colors.indigo}
      onPress={() => onAnswerSelect(response, index)}
    />
  );
}
