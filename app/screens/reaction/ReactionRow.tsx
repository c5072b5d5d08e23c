/*
 * Draws one row of the reactions list: the avatar with the reaction as a badge on its corner, and
 * the name beside it. As an observer, it renders again when observable data it has read changes.
 */
import { observer } from "mobx-react-lite"
import { Avatar, Box, DeletedUserAvatar, ReactionIcon, Text } from "@/components/ComponentsIndex"
import type { ReactionRelationInstance } from "@/models/ModelsIndex"

/**
 * The row keeps this height for long names too, as they are cut after two lines.
 */
export const REACTION_ROW_HEIGHT = 78

/**
 * A border of 1 on both sides leaves 18 of the 20 for the icon, which takes 16.
 */
const BADGE_SIZE = 20

/** Who has reacted, and how. */
export const ReactionRow = observer(({ relation }: { relation: ReactionRelationInstance }) => {
  // Without an actor, the avatar and the name both fall back to those for a deleted user. The
  // reaction still shows.
  const { actor, reaction } = relation
  return (
    <Box
      height={REACTION_ROW_HEIGHT}
      flexDirection="row"
      alignItems="center"
      gap="relatedContentMargin"
      padding="containerPaddingMd"
      borderBottomWidth={1}
      borderColor="separator"
    >
      <Box>
        {actor ? (
          <Avatar source={actor.image?.get("sm")} fallback={actor.avatarFallback} recyclingKey={actor.key} />
        ) : (
          <DeletedUserAvatar />
        )}
        <Box
          position="absolute"
          right={-3}
          bottom={-3}
          width={BADGE_SIZE}
          height={BADGE_SIZE}
          alignItems="center"
          justifyContent="center"
          backgroundColor="background"
          borderWidth={1}
          borderColor="emotionBorder"
          borderRadius="l"
        >
          <ReactionIcon name={reaction} size={16} />
        </Box>
      </Box>
      <Text
        {...(actor ? { text: actor.name } : { tx: "user.deleted.name" })}
        variant="bodySmBold"
        numberOfLines={2}
        flex={1}
      />
    </Box>
  )
})
