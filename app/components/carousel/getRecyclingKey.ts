import type { ImageProps } from "@/components/image/Image"

/** Pictures of the same address are the same to a recycled image view. */
export const getRecyclingKey = (source: ImageProps["source"] | undefined) => {
  if (typeof source === "string") return source
  return (typeof source === "object" && source.uri) || "no_image"
}
