/*
 * Shows a comment's text with its links, and opens the comment's menu on a long press or through a
 * screen reader's action. Both ways run the same `showMenu`, so highlight and logging are the
 * same. Links found in the message become further actions on the bubble, next to the ones drawn in
 * the text. Toasters for the comment are rendered beside the bubble and get the host they show in
 * from the caller.
 */
import type { StyleProp, ViewStyle } from "react-native"
import { observer } from "mobx-react-lite"
import { useButtonFeedback } from "@/components/button/useButtonFeedback"
import { useMenu } from "@/components/menu/useMenu"
import { AnimatedPressable } from "@/components/pressable/AnimatedPressable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { readerActions } from "@/components/pressable/readerActions"
import { findLinks } from "@/components/text/findLinks"
import { HyperLink } from "@/components/text/HyperLink"
import { Text } from "@/components/text/Text"
import { MessageToasters } from "@/components/toaster/MessageToasters"
import { useOpenLink } from "@/hooks/linking/useOpenLink"
import { translate } from "@/i18n/I18nIndex"
import type { PostComment } from "@/models/post/PostCommentModel"
import { logger } from "@/utils/logger/LoggerIndex"
import { COMMENT_PADDING_HORIZONTAL, styles } from "./commentStyles"
import { useCommentMenuItems } from "./useCommentMenuItems"

/**
 * Shared by the nested texts, so that links and the trailing "edited" note match the text around
 * them.
 */
const textStyle = { variant: "bodySm", lineHeight: 17.42 } as const

/**
 * `onLongPress` is left out because the menu needs it. `style` is declared anew, to be merged with
 * the item's own styles.
 */
export type CommentItemProps = Omit<PressableProps, "children" | "onLongPress" | "style"> & {
  comment: PostComment
  toasterHost: string
  style?: StyleProp<ViewStyle>
}

/** What somebody has written. A long press opens its menu. */
export const CommentItem = observer(({ comment, toasterHost, style, ...rest }: CommentItemProps) => {
  // The highlight starts with the menu and ends in the menu's `onDismiss`, so the comment stays
  // marked for as long as its menu is open.
  const { feedback, activateFeedback, deactivateFeedback } = useButtonFeedback({
    activeBackgroundColor: "backgroundActive",
    scale: 0.99,
  })
  const openMenu = useMenu({ items: useCommentMenuItems(comment), onDismiss: deactivateFeedback })
  const showMenu = () => {
    openMenu()
    activateFeedback()
    logger.recordUserAction("open_comment_card_menu", comment.key, comment.loggermeta)
  }

  const openLink = useOpenLink()
  const linkActions = findLinks(comment.message).flatMap(({ text, url }) =>
    url
      ? { name: url, label: translate("accessibility.open", { name: text }), run: () => void openLink(url) }
      : [],
  )

  // `rest` comes before `onLongPress` and `style`, so a caller can change the spacing but not
  // replace the menu. In `style` the caller's entry is last and wins over the margin and the
  // feedback.
  return (
    <>
      <AnimatedPressable
        maxWidth="100%"
        paddingHorizontal={COMMENT_PADDING_HORIZONTAL}
        paddingVertical="containerPaddingXxs"
        borderRadius="xs"
        {...readerActions([
          { name: "longpress", label: translate("accessibility.menu"), run: showMenu },
          ...linkActions,
        ])}
        {...rest}
        onLongPress={showMenu}
        style={[styles.commentButton, feedback, style]}
      >
        <Text {...textStyle} color="textPrimary">
          <HyperLink {...textStyle} color="textPrimary" text={comment.message} />
          {comment.isEdited && (
            <Text {...textStyle} color="textSecondary">
              {` (${translate("generic.content-edited:trailing-text").toLowerCase()})`}
            </Text>
          )}
        </Text>
      </AnimatedPressable>
      <MessageToasters
        message={comment}
        editErrorTx="posts.comments.edit.generic-error:toaster"
        toasterHost={toasterHost}
      />
    </>
  )
})
