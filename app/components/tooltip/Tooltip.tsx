import { TooltipRenderer, type TooltipRendererProps } from "./TooltipRenderer"

export type TooltipProps = TooltipRendererProps & { visible?: boolean }

/** A bubble that points at its child while `visible`; without a child, at `elementRef` for as long as it is drawn. */
export const Tooltip = ({ visible = false, children, ...rest }: TooltipProps) => {
  if (children && !visible) return children
  return <TooltipRenderer {...rest}>{children}</TooltipRenderer>
}
