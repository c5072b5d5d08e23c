import { Component, type ComponentType } from "react"

/** The animation library animates class components only. */
export const wrapFunctionComponent = <Props extends object>(Wrapped: ComponentType<Props>) =>
  class Wrapper extends Component<Props> {
    render() {
      return <Wrapped {...this.props} />
    }
  }
