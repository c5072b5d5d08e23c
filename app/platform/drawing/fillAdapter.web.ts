import { processColor } from "react-native-reanimated"

/** Once drawn, browsers' drawings take colours as numbers only. */
export const fillAdapter = (props: Record<string, unknown>) => {
  "worklet"
  props.fill = { payload: processColor(props.fill as string) }
}
