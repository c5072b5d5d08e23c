/*
 * Runs the function that useGoToAuthor gives for each kind of author and compares what was opened.
 * Both ways of navigating are replaced by stubs that write to one array, so that a test row can
 * state the expected page as a plain list.
 */
import type { PropsWithChildren } from "react"
import type { Actor } from "@/models/post/ActorModel"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { useGoToAuthor } from "./useGoToAuthor"

/**
 * Jest moves the mocks below above this line, and lets their factories use an outer variable only
 * if its name begins with "mock".
 */
const mockOpened: unknown[] = []
jest.mock("@react-navigation/native", () => ({
  ...jest.requireActual("@react-navigation/native"),
  useNavigation: () => ({ navigate: (name: string) => mockOpened.push(name) }),
}))
jest.mock("@/utils/navigation/usePush", () => ({
  usePush: () => (name: string, params: object) => mockOpened.push(name, params),
}))

const store = { accountService: { account: { uid: "ada" } } }
const wrapper = ({ children }: PropsWithChildren) => (
  <RootStoreProvider value={store as unknown as RootStore}>{children}</RootStoreProvider>
)

test.each([
  ["a company", { type: "company", key: "bank" }, ["companyProfile", { companyKey: "bank" }]],
  ["a department", { type: "department", key: "choir" }, ["departmentDetail", { departmentKey: "choir" }]],
  ["another student", { type: "user", key: "otto" }, ["userDetail", { userKey: "otto" }]],
  ["the user", { type: "user", key: "ada" }, ["profile"]],
  ["a deleted user", null, []],
])("opens the page of %s", (_, author, opened) => {
  // All rows share the array, so what the previous one opened has to go.
  mockOpened.length = 0
  const { result } = renderHookInScreen(() => useGoToAuthor(author as Actor | null), { wrapper })
  result.current()
  expect(mockOpened).toEqual(opened)
})
