/*
 * Renders a probe component through showTestScreen, which runs the hook and writes its latest
 * return value into a shared `result` object.
 */
import { act } from "@testing-library/react-native"
import { type ComponentType, Fragment, type PropsWithChildren, useState } from "react"

import { showTestScreen } from "./showTestScreen"

type Options<Props> = { initialProps?: Props; wrapper?: ComponentType<PropsWithChildren> }

/** Runs a hook in a test screen. */
export const renderHookInScreen = <Result, Props = undefined>(
  useHook: (props: Props) => Result,
  { initialProps, wrapper: Wrapper = Fragment }: Options<Props> = {},
) => {
  const result = {} as { current: Result }
  // Does nothing until the first render of Probe puts the real setter here.
  let setProps = (_: { props: Props }) => {}

  const Probe = () => {
    // The wrapping object is new at each `rerender`, so even equal props cause a render.
    const [{ props }, setState] = useState({ props: initialProps as Props })
    setProps = setState
    result.current = useHook(props)
    return null
  }
  const screen = showTestScreen(() => (
    <Wrapper>
      <Probe />
    </Wrapper>
  ))

  return { ...screen, result, rerender: (props: Props) => act(() => setProps({ props })) }
}
