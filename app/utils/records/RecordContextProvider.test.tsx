/*
 * Reads the context through useRecordContext inside different nestings of providers, to check how
 * the levels join.
 */
import { renderHook } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { RecordContextProvider } from "./RecordContextProvider"
import { useRecordContext } from "./useRecordContext"

const contextIn = (Wrapper: (props: PropsWithChildren) => React.ReactNode, code?: string) =>
  renderHook(() => useRecordContext(code), { wrapper: Wrapper }).result.current

// The outer value "cal_tb" gains "actv_detl_scrn" from the inner provider, and the hook's own code
// "map" comes last.
test("grows with the levels around it", () => {
  expect(
    contextIn(
      ({ children }) => (
        <RecordContextProvider value="cal_tb">
          <RecordContextProvider>
            <RecordContextProvider context={["actv", "detl", "scrn"]}>{children}</RecordContextProvider>
          </RecordContextProvider>
        </RecordContextProvider>
      ),
      "map",
    ),
  ).toBe("cal_tb_actv_detl_scrn_map")
})

// Without a level above, a code stands alone, with no leading "_".
test("starts with nothing at the top", () => {
  expect(contextIn(({ children }) => children)).toBeNull()
  expect(contextIn(({ children }) => children, "map")).toBe("map")
  expect(
    contextIn(({ children }) => <RecordContextProvider context="comp">{children}</RecordContextProvider>),
  ).toBe("comp")
})
