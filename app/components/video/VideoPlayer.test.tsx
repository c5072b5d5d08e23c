/*
 * Runs the video player on mocks of the two platform players. Each mock stores the props of its
 * latest render in a module variable, so a test can act as the native side: it calls one of the
 * stored callbacks inside act, then reads the variable again to see what the player was told next.
 * Props read before a render are out of date after it.
 */
import { act, screen, userEvent } from "@testing-library/react-native"
import type { VideoEmbedProps, VideoFileProps } from "@/platform/video/contract"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { ThemeWrapper } from "../ThemeWrapper"
import { VideoPlayer, type VideoPlayerProps } from "./VideoPlayer"

/**
 * Jest lifts the mock factories above the imports, and lets them use outside variables only if
 * their names begin with "mock".
 */
let mockFile: VideoFileProps
let mockEmbed: VideoEmbedProps
const mockSeek = jest.fn()
jest.mock("@/platform/video/VideoFile", () => ({
  VideoFile: (props: VideoFileProps) => {
    mockFile = props
    // React comes from requireActual because a lifted factory can't use imports. The handle lets
    // the rewind in play reach mockSeek.
    jest.requireActual("react").useImperativeHandle(props.ref, () => ({ seek: mockSeek }))
    return null
  },
}))
jest.mock("@/platform/video/VideoEmbed", () => ({
  VideoEmbed: (props: VideoEmbedProps) => {
    mockEmbed = props
    return null
  },
}))

const draw = (props: VideoPlayerProps) =>
  showTestScreen(() => (
    <ThemeWrapper>
      <VideoPlayer {...props} />
    </ThemeWrapper>
  ))
const metadata = { duration: 3, currentTime: 0 }
const playButton = () => screen.queryByRole("button", { name: "Play" })

test("plays a file once by itself, and again from the start after a press", async () => {
  const onStartPlay = jest.fn()
  draw({ source: { uri: "https://kivo.example/film.mp4" }, autoPlay: true, onStartPlay })
  act(() => mockFile.onLoadStart())
  expect(mockFile).toMatchObject({ paused: true, controls: false })
  // Becoming ready runs the autoplay effect within act, so the file is already playing on the next
  // line.
  act(() => mockFile.onLoad(metadata))
  expect(mockFile).toMatchObject({ paused: false, controls: true })
  expect(playButton()).toBeNull()

  act(() => mockFile.onEnd())
  expect(mockFile.paused).toBe(true)
  expect(onStartPlay).toHaveBeenCalledTimes(1)
  // The end doesn't set the status to ready, so autoplay stays out of it and only the press starts
  // the film again.
  await userEvent.press(playButton()!)
  expect(mockSeek).toHaveBeenCalledWith(0)
  expect(mockFile.paused).toBe(false)
  expect(onStartPlay).toHaveBeenCalledTimes(2)
})

test("keeps the play button until the embedded player says that it plays", async () => {
  draw({ source: { uri: "https://www.youtube.com/watch?list=kivo&v=a1B2c3D4e5F" } })
  expect(mockEmbed.videoId).toBe("a1B2c3D4e5F")
  act(() => mockEmbed.onReady())
  await userEvent.press(playButton()!)
  expect(mockEmbed.play).toBe(true)
  // The press has only lifted the pause. The status is still ready, which keeps the button drawn.
  expect(playButton()).toBeTruthy()
  act(() => mockEmbed.onChangeState("playing"))
  expect(playButton()).toBeNull()
})

test("falls silent as its screen is left, and goes on from there only after a press", async () => {
  const { cover, uncover } = draw({ source: { uri: "https://kivo.example/film.mp4" }, autoPlay: true })
  act(() => mockFile.onLoad(metadata))
  await cover()
  expect(mockFile.paused).toBe(true)
  await uncover()
  expect(mockFile.paused).toBe(true)
  // The first test rewinds through the same mock, and that call must not count here.
  mockSeek.mockClear()
  await userEvent.press(playButton()!)
  expect(mockFile.paused).toBe(false)
  expect(mockSeek).not.toHaveBeenCalled()
})

// In the second row "u/1/" within "menu/1/" is enough for isYoutubeUrl, but getYouTubeVideoId
// wants a slash before the "u". The embedded player is therefore chosen and finds no id.
test.each([
  ["a broken file", "https://kivo.example/film.mp4", "There was an error loading the mp4 file"],
  // Ends as the video site's addresses may, but names no video
  ["no video", "https://kivo.example/menu/1/a1B2c3D4e5F", "There was an error streaming the youtube media"],
])("shows and reports %s", (_, uri, message) => {
  const logged = jest.spyOn(logger, "error").mockImplementation(() => {})
  const onError = jest.fn()
  draw({ source: { uri }, onError })
  // The address without an id is reported on mounting, so only the file has to be made to fail.
  if (uri.endsWith("mp4")) act(() => mockFile.onError({}))
  expect(screen.getByText("Cannot play video")).toBeTruthy()
  expect(onError).toHaveBeenCalledWith(message)
  expect(logged).toHaveBeenCalledWith(expect.objectContaining({ message }), expect.any(String))
})
