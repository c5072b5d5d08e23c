import { useContext } from "react"
import { View } from "react-native"
import type { MapCalloutProps } from "react-native-maps"
import { MarkerContext } from "./MarkerContext"

/** Stands with the middle of its foot on the selected marker. Presses beside its content reach the map. */
export const Callout = ({ style, children }: MapCalloutProps) => {
  const { isSelected, calloutAnchor } = useContext(MarkerContext)
  if (!isSelected) return null
  return (
    <View
      pointerEvents="box-none"
      style={[
        {
          position: "absolute",
          left: `${calloutAnchor.x * 100}%`,
          top: `${calloutAnchor.y * 100}%`,
          transform: "translate(-50%, -100%)",
        },
        style,
      ]}
    >
      {children}
    </View>
  )
}
