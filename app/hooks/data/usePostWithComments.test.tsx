/*
 * Runs the thread hook on fake timers and counts requests to see when the post and its comments
 * are read. The comments wait for the post, then each keeps to its own interval, and a return to
 * the screen reads both again.
 */
import { act } from "@testing-library/react-native"
import type { PropsWithChildren } from "react"

import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { postDto } from "@/services/api/post/postDto.fixture"
import { Time } from "@/utils/Time"
import { renderHookInScreen } from "@/utils/navigation/renderHookInScreen"

import { usePostWithComments } from "./usePostWithComments"

jest.mock("@/platform/network/useInternetReachable", () => ({ useInternetReachable: () => true }))

const POST = "get v5/posts/post"
const COMMENTS = "get v5/posts/post/comments"

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test("an open thread reads its comments as soon as it has the post, and then every 10 seconds", async () => {
  const { environment, requests } = fakeEnvironment({
    [POST]: () => ({ data: postDto() }),
    [COMMENTS]: () => ({ data: [] }),
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  const wrapper = ({ children }: PropsWithChildren) => (
    <RootStoreProvider value={rootStore}>{children}</RootStoreProvider>
  )
  const screen = renderHookInScreen(() => usePostWithComments("post"), { wrapper })
  // The async way of advancing lets promises settle between timers, so a request can start the one
  // that depends on it. `wait(0)` runs just what is due already.
  const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time))
  await wait(0)
  expect(screen.result.current.post?.message).toBe("Who is coming?")
  expect(requests).toEqual([POST, COMMENTS])

  await wait(2 * Time.MINUTE)
  // One read at the start and one every 10 seconds: 1 + 120 / 10 = 13.
  expect(requests.filter((request) => request === COMMENTS)).toHaveLength(13)
  // The post is read at the start and once more when its 2 minutes are over.
  expect(requests.filter((request) => request === POST)).toHaveLength(2)

  screen.cover()
  screen.uncover()
  await wait(0)
  // Sorted, because either request may go first on the return.
  expect(requests.slice(-2).sort()).toEqual([POST, COMMENTS])
})
