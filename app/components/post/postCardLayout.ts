/*
 * Adds up a card's height from fixed parts and three flags, without measuring anything.
 */
import { INTERACTION_BAR_TOP_ROW_HEIGHT } from "@/components/interaction-bar/interactionBarLayout"

export const POST_CARD_HEIGHT = 140
export const POST_CARD_WITH_IMAGES_HEIGHT = 320
export const POST_CARD_WITH_COMMENTS_HEIGHT = 204 + INTERACTION_BAR_TOP_ROW_HEIGHT
export const POST_CARD_WITH_REACTIONS_HEIGHT = 144 + INTERACTION_BAR_TOP_ROW_HEIGHT
export const POST_CARD_IMAGE_GRID_HEIGHT = 180
export const POST_CARD_COMMENT_HEIGHT = 51
export const POST_CARD_HEADER_HEIGHT = 33.8

type Content = { hasImages: boolean; hasComments: boolean; hasReactions: boolean }

/** Known before the card is drawn, so that lists can make room for it. */
export const getPostCardHeight = ({ hasImages, hasComments, hasReactions }: Content) => {
  if (hasImages) {
    // Reactions make no difference here, since the top row is counted either way: 320 + 51 + 24 =
    // 395.
    if (hasComments)
      return POST_CARD_WITH_IMAGES_HEIGHT + POST_CARD_COMMENT_HEIGHT + INTERACTION_BAR_TOP_ROW_HEIGHT
    return POST_CARD_WITH_IMAGES_HEIGHT + (hasReactions ? INTERACTION_BAR_TOP_ROW_HEIGHT : 0)
  }
  // The height with comments already holds one top row, and reactions add another: 204 + 24 = 228,
  // then 228 + 24 = 252.
  if (hasComments) return POST_CARD_WITH_COMMENTS_HEIGHT + (hasReactions ? INTERACTION_BAR_TOP_ROW_HEIGHT : 0)
  return hasReactions ? POST_CARD_WITH_REACTIONS_HEIGHT : POST_CARD_HEIGHT
}
