/*
 * Renders `VideoFile` on a fake player whose events the test fires by hand, and notes the order in
 * which the callbacks run.
 */
import { act, render } from "@testing-library/react-native"
import { VideoFile } from "./VideoFile"

const mockListeners: Record<string, (event: object) => void> = {}
const mockPlayer = {
  status: "loading",
  currentTime: 0,
  // The test renders with `paused`, so the fake player needs no `play`.
  pause: () => {},
  addListener: (name: string, listener: (event: object) => void) => {
    mockListeners[name] = listener
    return { remove: () => {} }
  },
}
jest.mock("expo-video", () => ({ VideoView: () => null, useVideoPlayer: () => mockPlayer }))

test("doesn't take a file for loaded that has failed", () => {
  const calls: string[] = []
  const note = (name: string) => () => void calls.push(name)
  render(
    <VideoFile
      uri="https://kivo.example/film.mp4"
      paused
      controls={false}
      resizeMode="contain"
      onLoadStart={note("start")}
      onLoad={note("load")}
      onEnd={note("end")}
      onError={note("error")}
    />,
  )
  const load = () => act(() => mockListeners.sourceLoad!({ duration: 3, availableVideoTracks: [] }))
  load()
  // The component reads the status from the player itself, so it has to change here before the
  // second `load`, which would otherwise be noted as another "load".
  mockPlayer.status = "error"
  act(() => mockListeners.statusChange!({ status: "error" }))
  load()
  expect(calls).toEqual(["start", "load", "error"])
})
