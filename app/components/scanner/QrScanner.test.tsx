/*
 * Runs the scanner on a test screen with the camera, its permission and the settings mocked, and
 * follows a student from different starting permissions to the camera's picture. `open` sets the
 * first answer and renders; the tests then change what a request or a later read returns. The text
 * "Camera picture" shows that the camera is mounted.
 */
import { act, screen, userEvent } from "@testing-library/react-native"
import { openAppSettings } from "@/platform/appSettings/openAppSettings"
import { cameraPermissions } from "@/platform/camera/cameraPermissions"
import type { CameraPermission } from "@/platform/camera/contract"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { ThemeWrapper } from "../ThemeWrapper"
import { QrScanner } from "./QrScanner"

jest.mock("@/platform/appSettings/openAppSettings", () => ({ openAppSettings: jest.fn(async () => {}) }))
// `onChange` never reports anything, so a new answer reaches the screen only by a request or
// another read.
jest.mock("@/platform/camera/cameraPermissions", () => ({
  cameraPermissions: { read: jest.fn(), request: jest.fn(), onChange: () => () => {} },
}))
jest.mock("@/platform/camera/QrCamera", () => {
  // Required inside the factory, because jest hoists mocks above the imports.
  const { Text } = jest.requireActual("react-native")
  return { QrCamera: () => <Text>Camera picture</Text> }
})

const granted: CameraPermission = { granted: true, canAskAgain: true, status: "granted" }
/**
 * Differs from `refused` in `status` alone, which decides whether the request comes without a
 * press.
 */
const undecided: CameraPermission = { granted: false, canAskAgain: true, status: "undetermined" }
const refused: CameraPermission = { granted: false, canAskAgain: true, status: "denied" }
/**
 * Differs from `refused` in `canAskAgain` alone, which turns the button towards the settings.
 */
const blocked: CameraPermission = { granted: false, canAskAgain: false, status: "denied" }

const open = async (permission: CameraPermission) => {
  jest.mocked(cameraPermissions.read).mockResolvedValue(permission)
  const app = showTestScreen(() => (
    <ThemeWrapper>
      <QrScanner />
    </ThemeWrapper>
  ))
  // Lets the mocked read, and a request that follows it, settle before the test looks at the
  // screen.
  await act(async () => {})
  return app
}

test("asks an undecided student at once, and lets go of the camera beneath another screen", async () => {
  // Has to be in place before `open`, since the request starts there.
  jest.mocked(cameraPermissions.request).mockResolvedValue(granted)
  const { cover, uncover } = await open(undecided)
  expect(screen.getByText("Camera picture")).toBeTruthy()
  // Only the focus changes here and the permission stays, so neither step has to wait for an
  // answer.
  cover()
  expect(screen.queryByText("Camera picture")).toBeNull()
  uncover()
  expect(screen.getByText("Camera picture")).toBeTruthy()
})

test("asks again after a refusal", async () => {
  await open(refused)
  jest.mocked(cameraPermissions.request).mockResolvedValue(granted)
  expect(screen.getByText("No camera access")).toBeTruthy()
  await userEvent.press(screen.getByText("Grant permission"))
  expect(screen.getByText("Camera picture")).toBeTruthy()
})

test("sends a student who blocked the camera to the settings, and reads the answer on the way back", async () => {
  const { report } = await open(blocked)
  await userEvent.press(screen.getByText("Go to settings"))
  expect(openAppSettings).toHaveBeenCalled()

  report("background")
  // Must come before the app is reported active, as that is when the permission is read again.
  jest.mocked(cameraPermissions.read).mockResolvedValue(granted)
  report("active")
  await act(async () => {})
  expect(screen.getByText("Camera picture")).toBeTruthy()
})
