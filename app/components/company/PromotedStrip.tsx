import { memo } from "react"
import { LinearGradient } from "expo-linear-gradient"
import { borderGradient } from "@/theme/ThemeIndex"

const WIDTH = 4

/** Marks the card of a company that has paid for its place. */
export const PromotedStrip = memo(() => <LinearGradient {...borderGradient} style={{ width: WIDTH }} />)
PromotedStrip.displayName = "PromotedStrip"
