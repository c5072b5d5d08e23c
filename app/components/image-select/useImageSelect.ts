/*
 * Builds a menu with two ways to get an image, followed by the caller's own items. Either way goes
 * through `usePermittedPick` before `pick` opens the platform's picker, runs `checkImage` on the
 * images and hands the results to `onChange`. Single and multiple selection share this path and
 * part in `report`.
 */
import type { Schema } from "yup"
import type { MenuItem } from "@/components/menu/MenuConfiguration"
import { useMenu } from "@/components/menu/useMenu"
import { cameraPermissions } from "@/platform/camera/cameraPermissions"
import { imagePicker } from "@/platform/imagePicker/imagePicker"
import { libraryPermissions } from "@/platform/imagePicker/libraryPermissions"
import type { PickedImage, PickOptions } from "@/platform/imagePicker/contract"
import { logger } from "@/utils/logger/LoggerIndex"
import { checkImage, getImageError } from "./checkImage"
import type { SelectedImage } from "./ImageFile"
import { usePermittedPick } from "./usePermittedPick"

type OnChange<Result> = (result: Result) => void | Promise<void>

export type ImageSelectOptions = {
  /** Each image must pass it. */
  schema: Schema
  menuItems?: MenuItem[]
  selectionLimit?: number
} & (
  | { allowsMultipleSelection: true; onChange: OnChange<SelectedImage[]> }
  | { allowsMultipleSelection?: false; onChange: OnChange<SelectedImage> }
)

const library = { permissions: libraryPermissions, name: "media-library" } as const
const camera = { permissions: cameraPermissions, name: "camera" } as const

/** Gives a function that lets the user pick images, or take one. */
export const useImageSelect = (options: ImageSelectOptions) => {
  const { schema, menuItems = [], selectionLimit, allowsMultipleSelection = false } = options

  const report = async (results: SelectedImage[]) => {
    // Tested on `options` itself, because that narrows the union and tells TypeScript which kind
    // of `onChange` it has.
    if (options.allowsMultipleSelection) return options.onChange(results)
    if (results[0]) return options.onChange(results[0])
  }

  const pick = async (openPicker: (options: PickOptions) => Promise<PickedImage[] | undefined>) => {
    try {
      const images = await openPicker({ allowsMultipleSelection, selectionLimit })
      // Giving up is not an error, so the owner hears nothing.
      if (!images) return
      const results = await Promise.all(images.map((image) => checkImage(image, schema)))
      // Catches a failure of the owner's `onChange`, which is why `report` must be awaited. The
      // owner is then called once more with no image and the error's text. An empty pick takes the
      // normal path, as one result with the generic message.
      try {
        await report(results.length > 0 ? results : [{ base64: null, error: getImageError() }])
      } catch (error) {
        await report([{ base64: null, error: getImageError(error) }])
      }
    } catch (error) {
      // Reached when the picker fails, or when `onChange` fails the second time too. It is logged
      // and goes no further, since the callers discard the promise.
      logger.debug("Failed to pick an image", error)
    }
  }

  const pickFromLibrary = usePermittedPick(library, () => void pick(imagePicker.pickFromLibrary))
  const takePicture = usePermittedPick(camera, () => void pick(imagePicker.takePicture))

  return useMenu({
    items: [
      { icon: "photo", tx: "image-select.pick-from-library", onPress: pickFromLibrary },
      { icon: "camera", tx: "image-select.take-picture", onPress: takePicture },
      ...menuItems,
    ],
  })
}
