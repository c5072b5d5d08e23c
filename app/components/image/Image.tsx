/*
 * Draws a picture that takes the theme's spacing, border, background and layout props. `Image`
 * splits what it is given in two: `toPicture` yields what to load, and `toBlur` the hash to show
 * until then, dropped when it can't be decoded. Both reach `Picture` through the themed wrapper.
 */
import type { ImageProps as NativeImageProps, ImageSource, ImageTransition } from "expo-image"
import {
  backgroundColor,
  type BackgroundColorProps,
  border,
  type BorderProps,
  createRestyleComponent,
  layout,
  type LayoutProps,
  spacing,
  type SpacingProps,
  spacingShorthand,
  type SpacingShorthandProps,
} from "@shopify/restyle"
import { type ImageSourceProp, isImageSourceProp } from "@/models/value/isImageSourceProp"
import { type Theme, timings } from "@/theme/ThemeIndex"
import { isBlurHash } from "./isBlurHash"
import { Picture } from "./Picture"

export const DEFAULT_TRANSITION: ImageTransition = {
  effect: "cross-dissolve",
  duration: timings.bambi,
  timing: "ease-out",
}

type ThemeProps = SpacingProps<Theme> &
  SpacingShorthandProps<Theme> &
  BorderProps<Theme> &
  BackgroundColorProps<Theme> &
  LayoutProps<Theme>

const ThemedImage = createRestyleComponent<ThemeProps & Omit<NativeImageProps, keyof ThemeProps>, Theme>(
  [spacing, spacingShorthand, border, backgroundColor, layout],
  Picture,
)

export type ImageProps = ThemeProps &
  Omit<NativeImageProps, keyof ThemeProps | "source" | "placeholder"> & {
    source: ImageSourceProp | ImageSource | string | number
    /** The blur hash shown until a plain source has loaded. */
    placeholder?: string
  }

/** Drawing a hash that can't be decoded would fail. */
const toBlur = (blurhash: string | undefined) => (blurhash && isBlurHash(blurhash) ? { blurhash } : undefined)

const toPicture = (source: ImageProps["source"]) => {
  // An empty `uri` yields no source at all, which leaves just the blur. Below, a plain object with
  // a blur hash is drawn as that hash, and other sources pass through unchanged.
  if (isImageSourceProp(source)) return source.uri ? { uri: source.uri } : undefined
  return typeof source === "object" && source.blurhash ? toBlur(source.blurhash) : source
}

export const Image = ({ source, placeholder, ...rest }: ImageProps) => {
  // A source that passes the check brings its own hash, and `placeholder` is then ignored.
  const blurhash = isImageSourceProp(source) ? source.blurhash : placeholder
  // The transition and the label stand before `rest`, so a caller can replace them.
  return (
    <ThemedImage
      transition={DEFAULT_TRANSITION}
      // Most pictures only adorn what stands beside them. Without a name, browsers read out the file's.
      accessibilityLabel=""
      {...rest}
      source={toPicture(source)}
      placeholder={toBlur(blurhash)}
    />
  )
}
