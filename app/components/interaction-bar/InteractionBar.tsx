/*
 * Lays out reactions, comments and actions in one or two rows. If there are both actions and
 * something to sum up, the summary gets a row above; otherwise its place is in the bottom row,
 * after the reaction button. As an observer the bar can change from one layout to the other when
 * observable values it has read change, for example with a first reaction.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { ActionIcon } from "@/components/button/ActionIcon"
import { IconButton } from "@/components/button/IconButton"
import { ReactionButton } from "@/components/reaction/ReactionButton"
import { INTERACTION_BAR_BOTTOM_ROW_HEIGHT } from "./interactionBarLayout"
import { InteractionBarTopRow, type InteractionBarTopRowProps } from "./InteractionBarTopRow"

export type InteractionBarProps = InteractionBarTopRowProps & {
  /**
   * Without a handler there is no share button, and without a bookmark no save button. With
   * neither, the summary stays in the bottom row.
   */
  onShare?: () => void
  bookmark?: { toggle: () => void; isToggled: boolean }
}

const getAlignment = (hasReactions: boolean, hasActions: boolean) => {
  // The caller passes whether there is a reactions object, not whether anyone has reacted. With
  // such an object and a share button the two stand at opposite ends; a share button alone goes to
  // the right.
  if (!hasActions) return "flex-start"
  return hasReactions ? "space-between" : "flex-end"
}

/** What can be done with a post or a comment, and what others have done. */
export const InteractionBar = observer(({ reactions, comments, onShare, bookmark }: InteractionBarProps) => {
  const hasActions = Boolean(onShare || bookmark)
  // A reactions object without reactions, or a comment count of 0, leaves nothing to sum up.
  const hasSummary = Boolean(reactions?.hasReactions || (comments && comments.count > 0))
  const showSummaryAbove = hasActions && hasSummary
  // Made once for two possible places. Both depend on showSummaryAbove, with opposite signs, so it
  // can't be drawn twice.
  const summary = <InteractionBarTopRow {...{ reactions, comments }} />

  return (
    <Box gap="relatedContentMarginSm" pointerEvents="box-none">
      {showSummaryAbove && summary}
      {(reactions || hasActions) && (
        <Box
          flexDirection="row"
          alignItems="center"
          justifyContent={getAlignment(reactions !== undefined, hasActions)}
          gap="relatedContentMargin"
          height={INTERACTION_BAR_BOTTOM_ROW_HEIGHT}
          pointerEvents="box-none"
        >
          {reactions && <ReactionButton reactions={reactions} />}
          {!showSummaryAbove && summary}
          {hasActions && (
            <Box flexDirection="row" alignItems="center" gap="relatedContentMarginLg">
              {onShare && <IconButton name={ActionIcon.Share} solid onPress={onShare} />}
              {bookmark && (
                <IconButton name={ActionIcon.Save} toggled={bookmark.isToggled} onPress={bookmark.toggle} />
              )}
            </Box>
          )}
        </Box>
      )}
    </Box>
  )
})
