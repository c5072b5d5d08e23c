/*
 * Drives `useEmbedPlayer` with a fake `post` and checks which play and pause orders it sends as
 * `play` changes.
 */
import { act, renderHook } from "@testing-library/react-native"
import { useEmbedPlayer } from "./useEmbedPlayer"

test("has the player play and pause, and leaves it alone before the first play", () => {
  const orders: string[] = []
  const handlers = { onReady: () => {}, onChangeState: () => {}, onError: () => {} }
  const { result, rerender } = renderHook(
    ({ play }: { play: boolean }) =>
      useEmbedPlayer({ videoId: "a1B2c3D4e5F", height: 200, play, ...handlers }, (message) => {
        const { func } = JSON.parse(message)
        // The greeting has no `func`, and `addEventListener` doesn't end in "Video", so neither is
        // counted here.
        if (func?.endsWith("Video")) orders.push(func)
      }),
    { initialProps: { play: false } },
  )
  act(() => result.current(JSON.stringify({ event: "onReady" })))
  // Being ready isn't enough for an order while `play` is false.
  expect(orders).toEqual([])
  rerender({ play: true })
  rerender({ play: false })
  expect(orders).toEqual(["playVideo", "pauseVideo"])
})
