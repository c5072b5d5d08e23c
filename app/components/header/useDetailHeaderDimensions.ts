import { useMemo } from "react"
import {
  HEADER_HEIGHT_WITH_PADDING,
  HEADER_TOP_PADDING,
  HEADER_WITH_CHIN_HEIGHT_WITH_PADDING,
  IOS_MODAL_DETAIL_HEADER_HEIGHT,
  spacing,
} from "@/theme/ThemeIndex"
import { modalsAreCards } from "./modalsAreCards"

type Options = { modal?: boolean; hasChin?: boolean }

/** The measures of a `DetailHeader`, for screens that draw a header of their own in its place. */
export const useDetailHeaderDimensions = ({ modal = false, hasChin = false }: Options) =>
  useMemo(() => {
    if (modal && modalsAreCards) {
      return { height: IOS_MODAL_DETAIL_HEADER_HEIGHT, paddingTop: spacing.containerPaddingMd }
    }
    return {
      height: hasChin ? HEADER_WITH_CHIN_HEIGHT_WITH_PADDING : HEADER_HEIGHT_WITH_PADDING,
      paddingTop: HEADER_TOP_PADDING,
    }
  }, [modal, hasChin])
