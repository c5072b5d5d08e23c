/** An image as the image components take it: its address, and a placeholder until it has loaded. */
export type ImageSourceProp = { uri: string; blurhash: string }

export const isImageSourceProp = (value: unknown): value is ImageSourceProp => {
  const { uri, blurhash } = Object(value) as Partial<ImageSourceProp>
  return typeof uri === "string" && typeof blurhash === "string"
}
