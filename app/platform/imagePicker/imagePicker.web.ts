/*
 * Picks pictures in the browser, from its file dialog or the camera, and crops them where a single
 * one is wanted.
 */
import type { ImagePicker } from "./contract"
import { chooseFiles } from "./chooseFiles"
import { readImage } from "./readImage"
import { takePhoto } from "./takePhoto"

export const imagePicker: ImagePicker = {
  pickFromLibrary: async ({ allowsMultipleSelection, selectionLimit }) => {
    const files = await chooseFiles(allowsMultipleSelection)
    // The dialog knows no limit, so surplus files are dropped here. Without a limit, `slice` keeps
    // them all.
    return (
      files &&
      Promise.all(files.slice(0, selectionLimit).map((file) => readImage(file, !allowsMultipleSelection)))
    )
  },
  takePicture: async ({ allowsMultipleSelection }) => {
    const photo = await takePhoto()
    return photo && [await readImage(photo, !allowsMultipleSelection)]
  },
}
