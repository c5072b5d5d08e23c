/*
 * Runs useDepartmentActions with a stand-alone store and plain objects for departments, and
 * compares the icons of the actions it returns. The icons tell both which actions are offered and
 * in what order.
 */
import type { PropsWithChildren } from "react"
import type { Department } from "@/models/department/DepartmentModel"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useDepartmentActions } from "./useDepartmentActions"

const names = { edit: "edit", website: "website", email: "email" }
const contactDetails = { website: { url: "choir.example" }, email: { address: "hello@choir.example" } }

/**
 * The account administers the department with the key "own" and no other, which is what brings up
 * the edit action.
 */
const store = { accountService: { account: { isAdmin: (key: string) => key === "own" } } }
const wrapper = ({ children }: PropsWithChildren) => (
  <RootStoreProvider value={store as unknown as RootStore}>{children}</RootStoreProvider>
)

// The last two departments have no details, so neither link may appear. The second is followed
// already and therefore gets the x-mark.
test.each([
  [
    "someone else's, with contact details",
    { key: "other", details: { contactDetails } },
    "plus share globe-alt envelope",
  ],
  ["one known from a list only", { key: "other", following: true }, "x-mark share"],
  ["the student's own", { key: "own" }, "pencil-square plus share"],
])("offers what can be done with %s", (_, department, icons) => {
  const { result } = renderHookInScreen(
    () => useDepartmentActions(department as unknown as Department, names),
    { wrapper },
  )
  // Joined into one string, a missing, additional or misplaced action fails the comparison.
  expect(result.current.map(({ icon }) => icon).join(" ")).toBe(icons)
})
