/*
 * Checks that each type of target leads to its own route, with its key under that route's
 * parameter name.
 */
import { renderHook } from "@testing-library/react-native"
import type { Post } from "@/models/post/PostModel"
import { usePushPost } from "./usePushPost"

/**
 * Jest lifts `jest.mock` above the imports, and lets its factory use outside variables only if
 * their names start with `mock`.
 */
const mockPush = jest.fn()
jest.mock("@/utils/navigation/usePush", () => ({ usePush: () => mockPush }))

test.each([
  ["activity", "activityPost", { activityKey: "owner" }],
  ["company", "companyPost", { companyKey: "owner" }],
  ["department", "departmentPost", { departmentKey: "owner" }],
])("a post about a %s opens as %s", (type, route, owner) => {
  const post = { key: "post", target: { type, key: "owner" } } as Post
  renderHook(() => usePushPost(post)).result.current()
  expect(mockPush).toHaveBeenLastCalledWith(route, { postKey: "post", ...owner })
})
