import { memo } from "react"
import Svg, { Circle, Defs, LinearGradient, Path, Stop } from "react-native-svg"

export const CONNECTED_ICON_SIZE = 24

/** Two links of a chain, in the colours of the connect button. */
export const ConnectedIcon = memo(() => (
  <Svg width={CONNECTED_ICON_SIZE} height={CONNECTED_ICON_SIZE} viewBox="0 0 24 24" fill="none">
    <Defs>
      {/* In the drawing's own units: a line without height has no box to spread a gradient over. */}
      <LinearGradient id="connected" x1={12} y1={0} x2={12} y2={24} gradientUnits="userSpaceOnUse">
        <Stop offset={0} stopColor="#F36C0D" />
        <Stop offset={0.536458} stopColor="#CAA3E3" />
        <Stop offset={0.90625} stopColor="#43C0DC" />
      </LinearGradient>
    </Defs>
    <Circle cx={12} cy={12} r={11} stroke="url(#connected)" strokeWidth={2} />
    <Path
      d="M10.5 8.75H9a3.25 3.25 0 0 0 0 6.5h1.5M13.5 8.75H15a3.25 3.25 0 0 1 0 6.5h-1.5M9.25 12h5.5"
      stroke="url(#connected)"
      strokeWidth={1.5}
      strokeLinecap="round"
    />
  </Svg>
))
ConnectedIcon.displayName = "ConnectedIcon"
