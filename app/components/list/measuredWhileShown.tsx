import type { ComponentType } from "react"
import type { LayoutChangeEvent, ViewProps } from "react-native"

/**
 * The cells of a covered screen have no size. The list must not hear of it: it may have lost some of those items
 * by then, and fails when it looks for them.
 */
export const measuredWhileShown = <Props extends Pick<ViewProps, "onLayout">>(Cell: ComponentType<Props>) => {
  const MeasuredCell = ({ onLayout, ...rest }: Props) => {
    const measure = (event: LayoutChangeEvent) => {
      if (event.nativeEvent.layout.width > 0) onLayout?.(event)
    }
    return <Cell {...(rest as Props)} onLayout={measure} />
  }
  return MeasuredCell
}
