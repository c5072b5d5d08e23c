/*
 * Renders an `observer` component whose effect hands `report` to the test and also returns it as
 * its cleanup.
 */
import { act, render } from "@testing-library/react-native"
import { observer } from "mobx-react-lite"
import { useEffect } from "react"

import { useEvent } from "./useEvent"

test("runs the latest callback in observers, also as they go", () => {
  const seen: string[] = []
  let tell = () => {}
  const Listener = observer(({ name }: { name: string }) => {
    const report = useEvent(() => void seen.push(name))
    useEffect(() => {
      tell = report
      return report
    }, [report])
    return null
  })

  const { rerender, unmount } = render(<Listener name="Ada" />)
  rerender(<Listener name="Bo" />)
  act(() => tell())
  // Had `report` changed with the new name, the effect's cleanup would have added one more entry
  // here.
  expect(seen).toEqual(["Bo"])
  unmount()
  expect(seen).toEqual(["Bo", "Bo"])
})
