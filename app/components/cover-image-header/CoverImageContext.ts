import { createContext, useContext } from "react"
import { type SharedValue, useSharedValue } from "react-native-reanimated"

type CoverImageContextValue = {
  /** The content's scroll offset. */
  scrollProgress: SharedValue<number>
  /** The offset at which the cover has fully collapsed. */
  coverImgTransitionThreshold: number
}

const CoverImageContext = createContext<CoverImageContextValue | undefined>(undefined)

export const CoverImageProvider = CoverImageContext.Provider

/** Outside a cover-image header nothing scrolls. */
export const useCoverImageContext = (): CoverImageContextValue => {
  const noProgress = useSharedValue(0)
  return useContext(CoverImageContext) ?? { scrollProgress: noProgress, coverImgTransitionThreshold: 0 }
}
