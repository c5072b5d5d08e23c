/*
 * Checks that a picked picture is described by its Base64 text, as a JPEG, and not by the original
 * file.
 */
import { type ImagePickerAsset, launchImageLibraryAsync } from "expo-image-picker"
import { imagePicker } from "./imagePicker"

jest.mock("expo-image-picker", () => ({ CameraType: {}, launchImageLibraryAsync: jest.fn() }))

const original: ImagePickerAsset = {
  uri: "file:///IMG_1.HEIC",
  fileName: "IMG_1.HEIC",
  fileSize: 9_000_000,
  mimeType: "image/heic",
  width: 400,
  height: 300,
}

// "four" becomes 8 characters that end in "==", so 8 * 3 / 4 - 2 = 4 bytes. "one" and "three."
// need no padding: 4 characters give 3 bytes, 8 give 6.
test.each(["one", "four", "three."])("tells what is in the text of a picture: %s", async (content) => {
  const base64 = btoa(content)
  jest
    .mocked(launchImageLibraryAsync)
    .mockResolvedValue({ canceled: false, assets: [{ ...original, base64 }] })

  expect(await imagePicker.pickFromLibrary({ allowsMultipleSelection: true })).toEqual([
    {
      base64,
      fileName: "IMG_1.jpg",
      fileSize: content.length,
      mimeType: "image/jpeg",
      width: 400,
      height: 300,
    },
  ])
})
