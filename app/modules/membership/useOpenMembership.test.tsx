/*
 * Checks which screen or dialog a membership opens, by its source and the update flag. Pushed
 * screens and the dialog write to the same list, so comparing it with a single entry also proves
 * that nothing else opened.
 */
import type { PropsWithChildren } from "react"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"
import { usePush } from "@/utils/navigation/usePush"
import { useOpenMembership } from "./useOpenMembership"

jest.mock("@/utils/navigation/usePush", () => ({ usePush: jest.fn() }))

const flags = globalThis.__FLAGS__
// The flags are global, so the original object is put back to keep one case from affecting the
// next.
afterEach(() => {
  globalThis.__FLAGS__ = flags
})

// The first two rows have the flag on yet still navigate, which shows that it matters only for
// unicore.
test.each([
  ["kivo", true, "membershipDetail"],
  ["montania", true, "addMembership"],
  ["unicore", false, "addMembership"],
  ["unicore", true, "the update dialog"],
])("a %s membership (update prompt: %s) opens %s", (source, hasPrompt, expected) => {
  globalThis.__FLAGS__ = { ...flags, UNICORE_UPDATE_PROMPT: hasPrompt }
  const opened: string[] = []
  jest.mocked(usePush).mockReturnValue(((screen: string) => opened.push(screen)) as never)
  // Only the part of the store that the hook touches is present, hence the cast below.
  const store = { uiStore: { showUpdateDialog: () => opened.push("the update dialog") } }
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={store as unknown as RootStore}>{children}</RootStoreProvider>
  )

  const { result } = renderHookInScreen(() => useOpenMembership(), { wrapper })
  result.current({ key: "singer", source } as MembershipType)
  expect(opened).toEqual([expected])
})
