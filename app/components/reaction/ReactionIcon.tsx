/*
 * Looks up the bundled picture of a reaction type and draws it as a square that screen readers
 * skip.
 */
import { DEFAULT_ICON_SIZE } from "@/components/icon/Icon"
import { Image, type ImageProps } from "@/components/image/Image"
import type { ReactionType } from "@/services/api/reaction/reactionTypes"
import fire from "../../../assets/images/reactions/fire.png"
import partyPopper from "../../../assets/images/reactions/party-popper.png"
import redHeart from "../../../assets/images/reactions/red-heart.png"
import thumbsUp from "../../../assets/images/reactions/thumbs-up.png"

/**
 * The lookup by `name` has no fallback, so each `ReactionType` needs its entry here.
 */
const pictures = { thumbs_up: thumbsUp, fire, red_heart: redHeart, party_popper: partyPopper }

/**
 * `size` sets both width and height; the other image props are spread last and can override them.
 */
export type ReactionIconProps = Omit<ImageProps, "source"> & { name: ReactionType; size?: number }

/** Whatever holds it names it to screen readers. */
export const ReactionIcon = ({ name, size = DEFAULT_ICON_SIZE, ...rest }: ReactionIconProps) => (
  <Image aria-hidden source={pictures[name]} width={size} height={size} transition={null} {...rest} />
)
