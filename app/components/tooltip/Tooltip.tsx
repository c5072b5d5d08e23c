import { cloneElement, type ReactElement, type Ref, useRef } from "react"
import type { View, ViewProps } from "react-native"
import { TooltipRenderer, type TooltipRendererProps } from "./TooltipRenderer"

export type TooltipProps = Omit<TooltipRendererProps, "elementRef"> &
  Partial<Pick<TooltipRendererProps, "elementRef">> & { visible?: boolean; children?: ReactElement }

/** A bubble that points at its child while `visible`; without a child, at `elementRef` for as long as it is drawn. */
export const Tooltip = ({ visible = false, children, elementRef, ...rest }: TooltipProps) => {
  const childRef = useRef<View>(null)
  const measurable = { ref: childRef, collapsable: false }
  return (
    <>
      {children && visible
        ? // eslint-disable-next-line react-hooks/refs -- hands the reference on, and reads nothing
          cloneElement(children as ReactElement<ViewProps & { ref: Ref<View> }>, measurable)
        : children}
      {(visible || !children) && <TooltipRenderer elementRef={elementRef ?? childRef} {...rest} />}
    </>
  )
}
