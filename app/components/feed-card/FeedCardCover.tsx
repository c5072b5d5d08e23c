/*
 * Lays a save button over a picture. The picture is hidden from assistive technology and ignores
 * touches, and the outer box takes none itself, so a press beside the button can reach what lies
 * behind.
 */
import { activityFeedCardStyles } from "@/components/activity/activityCardLayout"
import { Box } from "@/components/box/Box"
import { ActionButton } from "@/components/button/ActionButton"
import { ActionIcon } from "@/components/button/ActionIcon"
import { Image, type ImageProps } from "@/components/image/Image"

/**
 * The owner holds the saved state; the button only shows it and asks for the change.
 */
type FeedCardCoverProps = Pick<ImageProps, "source" | "recyclingKey" | "width" | "height"> & {
  saved: boolean
  onToggleSaved: () => void
}

/** A card's picture, with the button that saves what it shows. */
export const FeedCardCover = ({ saved, onToggleSaved, ...image }: FeedCardCoverProps) => (
  <Box pointerEvents="box-none">
    <Box aria-hidden pointerEvents="none">
      <Image {...image} borderRadius="s" />
    </Box>
    <ActionButton
      icon={ActionIcon.Save}
      toggled={saved}
      onPress={onToggleSaved}
      style={activityFeedCardStyles.saveButton}
    />
  </Box>
)
