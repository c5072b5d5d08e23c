import type { ReactElement } from "react"
import type { IconButtonProps } from "@/components/button/IconButton"
import type { IconName } from "@/components/icon/Icon"

type Description = { icon: IconName; onPress: IconButtonProps["onPress"] }

/** What stands at one end of a header: a ready element, or the icon button that it describes. */
export type LeftHeaderItem = ReactElement | Description
export type RightHeaderItem =
  ReactElement | (Description & Pick<IconButtonProps, "size" | "disabled" | "loading">)
