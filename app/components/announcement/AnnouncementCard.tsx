/*
 * Shows an announcement's picture as a link, with a button to dismiss it in the top right corner.
 * The button is a sibling of the link and not its child, so a press on it does not open the link
 * as well. It comes second so that it is drawn over the picture.
 */
import { StyleSheet, useWindowDimensions } from "react-native"
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { ActionButton } from "@/components/button/ActionButton"
import { useRefusalDialog } from "@/components/dialog/useRefusalDialog"
import { Image } from "@/components/image/Image"
import { limitHeight } from "@/components/image/limitHeight"
import { Pressable } from "@/components/pressable/Pressable"
import { useLinker } from "@/hooks/linking/useLinker"
import { translate } from "@/i18n/I18nIndex"
import type { Announcement } from "@/models/feed/AnnouncementModel"
import { spacing } from "@/theme/ThemeIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

/** A square banner in the home feed that leads to more, until the student dismisses it. */
export const AnnouncementCard = observer(({ announcement }: { announcement: Announcement }) => {
  // `dismiss` is called without its object further down, so it must not rely on `this`.
  const { key, bannerImage, link, dismiss } = announcement
  const window = useWindowDimensions()
  // One number serves as width and height, which keeps the picture square; it is worked out again
  // when the window's size changes, as on a rotation.
  const size = limitHeight(window.width, window)
  const context = useRecordContext()
  const open = useLinker(link)
  const followSaving = useRefusalDialog()

  return (
    <Box alignSelf="center">
      <Pressable role="link" aria-label={translate("accessibility.announcement")} onPress={() => void open()}>
        <Image source={bannerImage.get("xl")} recyclingKey={key} width={size} height={size} />
      </Pressable>
      <ActionButton
        icon="x-mark"
        onPress={() => void followSaving(dismiss(context))}
        style={announcementCardStyles.dismissButton}
      />
    </Box>
  )
})

export const announcementCardStyles = StyleSheet.create({
  dismissButton: {
    position: "absolute",
    top: spacing.containerPaddingMd,
    right: spacing.containerPaddingMd,
  },
})
