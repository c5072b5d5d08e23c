/*
 * Drives the hook through the menu configuration that it hands to `MenuContext`, with the picker,
 * the camera permissions and the app settings mocked. `openMenu` gives a function that presses an
 * item by its index, 0 for the library and 1 for the camera, and `fromLibrary` prepares a pick and
 * presses the first. The tests then look at what `onChange` received, or at the dialog that stands
 * before the camera.
 */
import { act, render, screen, userEvent } from "@testing-library/react-native"
import { ValidationError } from "yup"
import type { MenuConfiguration } from "@/components/menu/MenuConfiguration"
import { MenuContext } from "@/components/menu/MenuContext"
import { ModalHost } from "@/components/modal/ModalHost"
import { GlobalDialogProvider } from "@/components/overlays/GlobalDialogProvider"
import { ModalProvider } from "@/components/overlays/ModalProvider"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { openAppSettings } from "@/platform/appSettings/openAppSettings"
import { cameraPermissions } from "@/platform/camera/cameraPermissions"
import { imagePicker } from "@/platform/imagePicker/imagePicker"
import { ThemeWrapper } from "../ThemeWrapper"
import { getProfilePictureSchema } from "./profilePictureSchema"
import { type ImageSelectOptions, useImageSelect } from "./useImageSelect"

jest.mock("@/platform/appSettings/openAppSettings", () => ({ openAppSettings: jest.fn(async () => {}) }))
jest.mock("@/platform/imagePicker/imagePicker", () => ({
  imagePicker: { pickFromLibrary: jest.fn(), takePicture: jest.fn() },
}))
// The real web module serves for the library, so the tests script just the camera's answers.
jest.mock("@/platform/imagePicker/libraryPermissions", () =>
  jest.requireActual("@/platform/imagePicker/libraryPermissions.web"),
)
jest.mock("@/platform/camera/cameraPermissions", () => ({
  cameraPermissions: { read: jest.fn(), request: jest.fn(), onChange: () => () => {} },
}))

const granted = { granted: true, canAskAgain: true, status: "granted" } as const
const refused = { granted: false, canAskAgain: true, status: "denied" } as const
const picture = {
  base64: "AAAA",
  fileName: "a.jpg",
  mimeType: "image/jpeg",
  fileSize: 9,
  width: 300,
  height: 300,
}
const onChange = jest.fn()

// `clearAllMocks` forgets calls but keeps implementations, so an answer set by one test would last
// into the next if `read` were not set back to refused here.
beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(cameraPermissions.read).mockResolvedValue(refused)
})

/** Draws the menu as it was when it opened. */
const openMenu = async (options: Partial<ImageSelectOptions> = {}) => {
  // Both are filled in later: `open` when `Opener` renders, and `menu` when the hook opens its
  // menu.
  let menu: MenuConfiguration | undefined
  let open = () => {}
  const Opener = () => {
    open = useImageSelect({ schema: getProfilePictureSchema(), onChange, ...options } as ImageSelectOptions)
    return null
  }
  render(
    <RootStoreProvider value={{ authService: {} } as RootStore}>
      <MenuContext.Provider value={(configuration) => (menu = configuration)}>
        <ModalProvider>
          <GlobalDialogProvider>
            <Opener />
          </GlobalDialogProvider>
          <ModalHost name="dialog" />
        </ModalProvider>
      </MenuContext.Provider>
    </RootStoreProvider>,
    { wrapper: ThemeWrapper },
  )
  // The menu opens before a mocked promise can settle, and the empty `act` then lets it settle.
  // The items pressed later are still those of this first configuration, so they must cope with an
  // answer that arrived after it was made.
  open()
  await act(async () => {})
  // An index without an item does nothing, so a test that expects silence must press one that
  // exists.
  return (index: number) => act(async () => menu?.items[index]?.onPress?.({} as never))
}
/**
 * `undefined` stands for a user who gave up, an empty list for a pick that brought no image.
 */
const fromLibrary = async (images: object[] | undefined, options?: Partial<ImageSelectOptions>) => {
  jest.mocked(imagePicker.pickFromLibrary).mockResolvedValue(images as never)
  const press = await openMenu(options)
  await press(0)
}

const WIDTH_ERROR = "The image must be at least 256 pixels in width."
const SIZE_ERROR = "The image file size is too large. Maximum is 5MB."
const GENERIC_ERROR = "Something went wrong.\nPlease try again!"

// The base picture is 300 by 300 pixels and 9 bytes, so each row breaks one rule at most. The
// limit is 5 × 1024 × 1024 = 5,242,880 bytes, which itself still passes.
test.each<[string, object, string | null]>([
  ["a good picture", {}, null],
  ["a narrow one", { width: 200 }, WIDTH_ERROR],
  ["the largest file", { fileSize: 5_242_880 }, null],
  ["one byte more", { fileSize: 5_242_881 }, SIZE_ERROR],
])("checks %s", async (_, changes, error) => {
  await fromLibrary([{ ...picture, ...changes }])
  expect(onChange).toHaveBeenCalledWith({ base64: expect.objectContaining({ base64: "AAAA" }), error })
})

test("names what has no name, and hands over good and bad images together", async () => {
  await fromLibrary(
    [
      { ...picture, fileName: null },
      { ...picture, width: 1 },
    ],
    {
      allowsMultipleSelection: true,
    },
  )
  // One call carries the whole list, in the order of the pick.
  const [[results]] = onChange.mock.calls
  // A generated name has four groups of four hexadecimal digits.
  expect(results[0].base64.fileName).toMatch(/^([0-9a-f]{4}-){3}[0-9a-f]{4}$/)
  expect(results.map(({ error }: { error: string }) => error)).toEqual([null, WIDTH_ERROR])
})

test("reports a pick without an image, and nothing when the user gives up", async () => {
  await fromLibrary(undefined)
  expect(onChange).not.toHaveBeenCalled()
  await fromLibrary([])
  expect(onChange).toHaveBeenCalledWith({ base64: null, error: GENERIC_ERROR })
})

// The message of a `ValidationError` reaches the user as it is, while the text of another error is
// replaced by the generic one.
test.each<[string, Error, string]>([
  ["a message for the user", new ValidationError("Too blue"), "Too blue"],
  ["any other failure", new Error("secret"), GENERIC_ERROR],
])("reports once more when its owner fails with %s", async (_, failure, error) => {
  // Just the first call rejects, the one with the good picture. The hook then calls again with the
  // error, and that call goes through.
  onChange.mockRejectedValueOnce(failure)
  await fromLibrary([picture])
  expect(onChange).toHaveBeenLastCalledWith({ base64: null, error })
})

test("goes on to the camera by itself once it is allowed", async () => {
  jest.mocked(cameraPermissions.request).mockResolvedValue(granted)
  const press = await openMenu()
  await press(1)
  // While the system can still ask, the dialog has no Cancel. Continue requests access, and the
  // grant leads to the camera without a second press in the menu.
  expect(screen.queryByRole("button", { name: "Cancel" })).toBeNull()
  await userEvent.press(screen.getByRole("button", { name: "Continue" }))
  expect(imagePicker.takePicture).toHaveBeenCalledTimes(1)
})

test("leads to the settings when the system no longer asks", async () => {
  // The spread keeps the refusal and changes just whether the system may ask again, which turns
  // Continue into the way to the settings.
  jest.mocked(cameraPermissions.read).mockResolvedValue({ ...refused, canAskAgain: false })
  const press = await openMenu()
  await press(1)
  // `getByRole` throws when nothing matches, so this bare call is itself a check.
  screen.getByRole("button", { name: "Cancel" })
  await userEvent.press(screen.getByRole("button", { name: "Go to settings" }))
  expect(openAppSettings).toHaveBeenCalled()
})

test("does nothing while it is not known what is allowed", async () => {
  // A promise that never settles holds the hook in the state before its first answer, where
  // neither the dialog nor the camera may appear.
  jest.mocked(cameraPermissions.read).mockReturnValue(new Promise(() => {}))
  const press = await openMenu()
  await press(1)
  expect(screen.queryByText("No camera access")).toBeNull()
  expect(imagePicker.takePicture).not.toHaveBeenCalled()
})
