/*
 * Fills the right end of a search header by the first condition that holds. Cancel comes before
 * the leave button of a modal, and the notifications and profile buttons are left for headers with
 * neither Cancel nor a way back.
 */
import { DEFAULT_PROFILE_PIC_SIZE } from "@/components/avatar/avatarLayout"
import { Box } from "@/components/box/Box"
import { touchMargin } from "@/components/button/touchMargin"
import { NotificationsButton } from "@/components/notifications-button/NotificationsButton"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { SEARCH_INPUT_HEIGHT } from "@/theme/ThemeIndex"
import { HeaderProfilePicture } from "./HeaderProfilePicture"
import { LeaveButton } from "./LeaveButton"

type SearchHeaderEndProps = { withBack: boolean; modal: boolean; onCancel?: () => void }

/** What stands to the right of the search field. */
export const SearchHeaderEnd = ({ withBack, modal, onCancel }: SearchHeaderEndProps) => {
  if (onCancel) {
    return (
      <Pressable hitSlop={touchMargin(26)} onPress={onCancel}>
        <Text text="Cancel" variant="bodyMd" />
      </Pressable>
    )
  }
  // The box is as wide as the default profile picture and as tall as the field, so the arrow is
  // centred in the picture's usual space.
  if (withBack && modal) {
    return (
      <Box
        width={DEFAULT_PROFILE_PIC_SIZE}
        height={SEARCH_INPUT_HEIGHT}
        alignItems="center"
        justifyContent="center"
      >
        <LeaveButton modal />
      </Box>
    )
  }
  // A pushed screen has its leave button on the left of the field.
  if (withBack) return null
  return (
    <>
      {__FLAGS__.OFFERS_APP_1 && <NotificationsButton />}
      <HeaderProfilePicture />
    </>
  )
}
