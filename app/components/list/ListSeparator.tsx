import { memo } from "react"
import { Separator } from "@/components/separator/Separator"

/** Takes no notice of the items that it is given, and so never draws again. */
export const ListSeparator = memo(
  () => <Separator />,
  () => true,
)
ListSeparator.displayName = "ListSeparator"
