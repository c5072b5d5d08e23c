import type { ComponentType } from "react"
import type { LayoutChangeEvent } from "react-native"
import { useFlashListContext } from "@shopify/flash-list"
import type { ListCellProps } from "./ListCellProps"

/**
 * The cells of a covered screen have no size: the list must not take that for theirs. Others are measured late, when
 * the list has become shorter: it fails when it looks for a place that it no longer has.
 */
export const measuredWhileShown = (Cell: ComponentType<ListCellProps>) => {
  const MeasuredCell = ({ onLayout, ...rest }: ListCellProps) => {
    const list = useFlashListContext()
    const measure = (event: LayoutChangeEvent) => {
      const isPlaceLeft = list?.getRef()?.getLayout(rest.index) !== undefined
      if (isPlaceLeft && event.nativeEvent.layout.width > 0) onLayout?.(event)
    }
    return <Cell {...rest} onLayout={measure} />
  }
  return MeasuredCell
}
