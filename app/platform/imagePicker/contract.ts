export type PickedImage = {
  base64?: string | null
  fileName?: string | null
  /** Of the bytes, not the text. */
  fileSize?: number
  mimeType?: string
  width: number
  height: number
}

export type PickOptions = {
  /** Several images as they are; else one, cropped to a square. */
  allowsMultipleSelection: boolean
  selectionLimit?: number
}

/** Both give nothing when the user gives up. */
export type ImagePicker = {
  pickFromLibrary(options: PickOptions): Promise<PickedImage[] | undefined>
  takePicture(options: PickOptions): Promise<PickedImage[] | undefined>
}
