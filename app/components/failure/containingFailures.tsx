import type { ComponentType, PropsWithChildren } from "react"
import { FailureBoundary } from "./FailureBoundary"

/** Lists reuse the cell of an item that has failed for the next one. */
class ItemBoundary extends FailureBoundary {
  componentDidUpdate({ children }: PropsWithChildren) {
    if (this.state.error && children !== this.props.children) this.setState({ error: undefined })
  }
}

/** The cell of a list whose other items stay when its own fails. */
export const containingFailures = <Props extends PropsWithChildren>(Cell: ComponentType<Props>) => {
  const ContainingCell = ({ children, ...rest }: Props) => (
    <Cell {...(rest as Props)}>
      <ItemBoundary>{children}</ItemBoundary>
    </Cell>
  )
  return ContainingCell
}
