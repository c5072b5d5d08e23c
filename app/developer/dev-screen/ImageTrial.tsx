/*
 * Lets a picture be picked from the library or taken with the camera, and shows it at a small
 * size. Both buttons hand their promise to the same function, so the latest usable result replaces
 * the one before.
 */
import { type PropsWithChildren, useState } from "react"
import { Button, Image } from "@/components/ComponentsIndex"
import type { PickedImage } from "@/platform/imagePicker/contract"
import { imagePicker } from "@/platform/imagePicker/imagePicker"
import { logger } from "@/utils/logger/LoggerIndex"

const SIZE = 100
/** As it is: a single image would be cropped. */
const options = { allowsMultipleSelection: true, selectionLimit: 1 }

export const ImageTrial = ({ children }: PropsWithChildren) => {
  const [uri, setUri] = useState<string>()

  const show = async (picking: Promise<PickedImage[] | undefined>) => {
    try {
      // An undefined or empty result leaves image undefined, and the picture on show stays.
      const [image] = (await picking) ?? []
      // Without a MIME type, the base64 text "AAAA" becomes "data:image/jpeg;base64,AAAA".
      if (image?.base64) setUri(`data:${image.mimeType ?? "image/jpeg"};base64,${image.base64}`)
    } catch (error) {
      logger.debug("Failed to pick an image", error)
    }
  }
  return (
    <>
      <Button text="Pick image" onPress={() => void show(imagePicker.pickFromLibrary(options))} />
      {uri && <Image source={uri} width={SIZE} height={SIZE} />}
      {children}
      <Button text="Take pic" onPress={() => void show(imagePicker.takePicture(options))} />
    </>
  )
}
