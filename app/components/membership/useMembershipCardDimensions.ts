import { useWindowDimensions } from "react-native"
import { getMembershipCardDimensions } from "./getMembershipCardDimensions"

/** For the window as it is now. Sideways, a card as wide as the window would be higher than it. */
export const useMembershipCardDimensions = (scale?: number) => {
  const { width, height } = useWindowDimensions()
  return getMembershipCardDimensions(Math.min(width, height), scale)
}
