/*
 * Draws the bundled picture of a social network as a square, `size` wide and high unless the
 * caller's own props say otherwise.
 */
import { Image, type ImageProps } from "@/components/image/Image"
import type { SocialType } from "@/models/value/socialType"
import { ICON_SIZE } from "@/theme/ThemeIndex"
import easterEgg from "../../../assets/images/easter-egg.png"
import facebook from "./facebook.png"
import instagram from "./instagram.png"
import linkedin from "./linkedin.png"
import tiktok from "./tiktok.png"
import twitter from "./twitter.png"
import youtube from "./youtube.png"

/**
 * The record type demands a picture for each social type. Keys follow that type's spelling, not
 * the file's, as in `linkedIn` and `youTube`. An imported picture is a number, by which React
 * Native finds the asset.
 */
const pictures: Record<SocialType, number> = {
  easter: easterEgg,
  facebook,
  instagram,
  linkedIn: linkedin,
  tiktok,
  twitter,
  youTube: youtube,
}

export type SocialIconProps = Omit<ImageProps, "source"> & { name: SocialType; size?: number }

export const SocialIcon = ({ name, size = ICON_SIZE, ...rest }: SocialIconProps) => (
  <Image source={pictures[name]} width={size} height={size} {...rest} />
)
