/*
 * Draws the reactions with their number and a link to the comments, with a dot between them only
 * when both are there. A press on the number opens the reactions route from here, while a press on
 * the comments is left to the owner's onPress. As an observer it follows the observable values
 * that it reads from the reactions.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { PressableText } from "@/components/button/PressableText"
import { EmotionGroup } from "@/components/reaction/EmotionGroup"
import { Text } from "@/components/text/Text"
import type { Reactions } from "@/models/reaction/ReactionsModel"
import { usePush } from "@/utils/navigation/usePush"
import { INTERACTION_BAR_TOP_ROW_HEIGHT } from "./interactionBarLayout"

export type InteractionBarTopRowProps = {
  reactions?: Reactions
  /**
   * A count of 0 hides the link, just as leaving the object out does.
   */
  comments?: { count: number; onPress: () => void }
}

/** How many have reacted and commented, and the ways to them. */
export const InteractionBarTopRow = observer(({ reactions, comments }: InteractionBarTopRowProps) => {
  const push = usePush()
  // A missing reactions object and one without reactions look the same here: no group, no number
  // and no dot.
  const hasReactions = reactions?.hasReactions ?? false
  const hasComments = comments !== undefined && comments.count > 0

  // With nothing to show, the row is still drawn and keeps its minimum height. The boxes take no
  // touches themselves, so a press beside the texts goes through to what lies behind.
  return (
    <Box
      flexDirection="row"
      flexWrap="wrap"
      alignItems="center"
      gap="relatedContentMarginSm"
      minHeight={INTERACTION_BAR_TOP_ROW_HEIGHT}
      pointerEvents="box-none"
    >
      {reactions && hasReactions && (
        <>
          <EmotionGroup reactions={reactions} />
          <PressableText
            text={String(reactions.reactionCount)}
            variant="bodySm"
            onPress={() => {
              // Read when pressed, not when drawn, and renamed to the parameter names that the
              // route is given. The list opens with "all" as its reaction.
              const { type: targetType, key: targetKey } = reactions.target
              push("reactions", { reaction: "all", targetType, targetKey })
            }}
          />
        </>
      )}
      {hasReactions && hasComments && (
        <Text text=" · " variant="bodySmBold" color="textSecondary" lineHeight={16.9} numberOfLines={1} />
      )}
      {hasComments && (
        <PressableText
          tx="interactions.view-comments"
          txOptions={{ count: comments.count }}
          onPress={comments.onPress}
        />
      )}
    </Box>
  )
})
