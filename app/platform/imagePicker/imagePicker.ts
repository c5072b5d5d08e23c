import {
  CameraType,
  type ImagePickerAsset,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from "expo-image-picker"
import type { ImagePicker, PickedImage, PickOptions } from "./contract"

const toPickerOptions = ({ allowsMultipleSelection, selectionLimit }: PickOptions): ImagePickerOptions => ({
  mediaTypes: ["images"],
  base64: true,
  quality: 0.8,
  cameraType: CameraType.front,
  ...(allowsMultipleSelection
    ? { allowsMultipleSelection, selectionLimit }
    : { allowsEditing: true, aspect: [1, 1] }),
})

const countBytes = (base64: string) => {
  const padding = base64.endsWith("==") ? 2 : base64.endsWith("=") ? 1 : 0
  return (base64.length * 3) / 4 - padding
}

/**
 * Whatever the picture was, Base64 holds it as a JPEG, while the library tells the type, name and size of the original.
 * An iPhone's own pictures would be refused for theirs.
 */
const toJpeg = ({ base64, fileName, width, height }: ImagePickerAsset): PickedImage => ({
  base64,
  fileName: fileName?.replace(/\.\w+$/, ".jpg"),
  fileSize: countBytes(base64 ?? ""),
  mimeType: "image/jpeg",
  width,
  height,
})

const getImages = ({ assets, canceled }: ImagePickerResult) =>
  canceled ? undefined : (assets ?? []).map(toJpeg)

export const imagePicker: ImagePicker = {
  pickFromLibrary: async (options) => getImages(await launchImageLibraryAsync(toPickerOptions(options))),
  takePicture: async (options) => getImages(await launchCameraAsync(toPickerOptions(options))),
}
