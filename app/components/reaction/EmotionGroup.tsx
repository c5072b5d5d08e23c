/*
 * Lays reactions out in a row of overlapping circles, the first one on top, and marks the user's
 * own. As an observer it redraws when the reactions model changes.
 */
import { observer } from "mobx-react-lite"
import { Box, type BoxProps } from "@/components/box/Box"
import type { Reactions } from "@/models/reaction/ReactionsModel"
import { Emotion } from "./Emotion"
import { EMOTION_DEFAULT_SIZE } from "./reactionLayout"

/** How far the circles lie apart, as a share of their size. */
const GAP = -0.3

export type EmotionGroupProps = Omit<BoxProps, "children"> & { reactions: Reactions; size?: number }

/** The kinds of reactions that something got, as circles that overlap. */
export const EmotionGroup = observer(
  ({ reactions, size = EMOTION_DEFAULT_SIZE, ...rest }: EmotionGroupProps) => {
    const { reactionList, reactionTypeCount, selectedReaction } = reactions
    // For zero types the width below would still come to 0.3 of a circle, 6.6 at the default size.
    if (reactionTypeCount === 0) return null

    // The width must follow the same `GAP` as the margins, because `overflow` cuts off what sticks
    // out. Three circles of 22 take 22 * (3 - 0.6) = 52.8.
    return (
      <Box
        removeClippedSubviews
        flexDirection="row"
        overflow="hidden"
        height={size}
        width={size * (reactionTypeCount + (reactionTypeCount - 1) * GAP)}
        {...rest}
      >
        {reactionList.map((reaction, index) => (
          <Emotion
            key={reaction}
            {...{ reaction, size }}
            toggled={reaction === selectedReaction}
            style={{ marginLeft: index > 0 ? size * GAP : 0, zIndex: reactionTypeCount - index }}
          />
        ))}
      </Box>
    )
  },
)
