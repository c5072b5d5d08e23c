import {
  CameraType,
  type ImagePickerOptions,
  type ImagePickerResult,
  launchCameraAsync,
  launchImageLibraryAsync,
} from "expo-image-picker"
import type { ImagePicker, PickOptions } from "./contract"

const toPickerOptions = ({ allowsMultipleSelection, selectionLimit }: PickOptions): ImagePickerOptions => ({
  mediaTypes: ["images"],
  base64: true,
  quality: 0.8,
  cameraType: CameraType.front,
  ...(allowsMultipleSelection
    ? { allowsMultipleSelection, selectionLimit }
    : { allowsEditing: true, aspect: [1, 1] }),
})

const getImages = ({ assets, canceled }: ImagePickerResult) => (canceled ? undefined : (assets ?? []))

export const imagePicker: ImagePicker = {
  pickFromLibrary: async (options) => getImages(await launchImageLibraryAsync(toPickerOptions(options))),
  takePicture: async (options) => getImages(await launchCameraAsync(toPickerOptions(options))),
}
