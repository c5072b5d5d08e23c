import { Asset } from "expo-asset"
import type { ImageProps } from "expo-image"
import { type CSSProperties, type SyntheticEvent, useEffect, useRef } from "react"
import { View } from "react-native"
import { getBlurUrl } from "./getBlurUrl"

type Source = { uri?: string; blurhash?: string } | string | number | null | undefined

type PictureProps = Omit<ImageProps, "source" | "placeholder"> & {
  source?: Source
  placeholder?: { blurhash: string }
}

const getUrl = (source: Source) => {
  if (typeof source === "number") return Asset.fromModule(source).uri
  if (typeof source !== "object") return source
  return source?.blurhash ? getBlurUrl(source.blurhash) : source?.uri
}

/** Draws the blur a frame late: that takes a while, for which no screen should wait, and the picture may come first. */
const useBlur = (blurhash: string | undefined, recyclingKey: PictureProps["recyclingKey"]) => {
  const layer = useRef<HTMLImageElement>(null)
  useEffect(() => {
    if (!blurhash) return
    const frame = requestAnimationFrame(() => {
      if (layer.current && layer.current.style.visibility !== "hidden")
        layer.current.src = getBlurUrl(blurhash)
    })
    return () => cancelAnimationFrame(frame)
  }, [blurhash, recyclingKey])
  return layer
}

const isInWindow = (element: Element) => {
  const { top, bottom, left, right } = element.getBoundingClientRect()
  return top < innerHeight && bottom > 0 && left < innerWidth && right > 0
}

/** Straight on the page: lists show many pictures at once, which would all be rendered again. */
const showPicture = ({ currentTarget: picture }: SyntheticEvent<HTMLImageElement>) => {
  // Lists load most of theirs out of sight, where a fade would cost as much and show nothing.
  const transition = isInWindow(picture) ? {} : { transition: "none" }
  Object.assign(picture.style, transition, { opacity: 1 })
  // It would shine through a picture that is clear in places.
  const blur = picture.previousElementSibling
  if (blur instanceof HTMLImageElement) Object.assign(blur.style, transition, { visibility: "hidden" })
}

/** A picture that fades in over its blur when it has loaded. */
export const Picture = ({
  source,
  placeholder,
  contentFit = "cover",
  transition,
  recyclingKey,
  accessibilityLabel,
  onError,
  style,
  ...rest
}: PictureProps) => {
  const url = getUrl(source)
  const blur = useBlur(placeholder?.blurhash, recyclingKey)
  const duration = typeof transition === "number" ? transition : (transition?.duration ?? 0)
  const layer: CSSProperties = {
    position: "absolute",
    width: "100%",
    height: "100%",
    objectFit: contentFit,
    // Cheaper to draw than a container that cuts its content off
    borderRadius: "inherit",
  }
  return (
    <View style={style} {...rest}>
      {placeholder && (
        <img
          key={`blur ${recyclingKey}`}
          ref={blur}
          alt=""
          style={{ ...layer, transition: `visibility 0s ${duration}ms` }}
        />
      )}
      {url && (
        <img
          // Another address alone leaves the picture before it until the new one has loaded.
          key={`picture ${recyclingKey}`}
          src={url}
          alt={accessibilityLabel}
          loading="lazy"
          onLoad={showPicture}
          onError={() => onError?.({ error: `Failed to load the picture at ${url}` })}
          style={{ ...layer, opacity: 0, transition: `opacity ${duration}ms ease-out` }}
        />
      )}
    </View>
  )
}
