/*
 * Quotes the note of a status update beside a thin vertical line, in a text that can be expanded,
 * and adds a hint on what to do when the reason given is "other".
 */
import { StyleSheet } from "react-native"
import { Box, ExpandableText, Text } from "@/components/ComponentsIndex"
import type { MembershipApplicationStatusUpdate } from "@/models/membership/MembershipApplicationStatusUpdateModel"

const MAX_LINES = 4

type ReviewersMessageProps = { statusUpdate?: MembershipApplicationStatusUpdate }

/** What the reviewer wrote last. */
export const ReviewersMessage = ({ statusUpdate }: ReviewersMessageProps) => {
  // Covers a missing update as well as a missing or empty note, so the heading does not appear
  // without a message.
  if (!statusUpdate?.note) return null
  return (
    <Box gap="relatedContentMargin">
      <Text
        role="heading"
        tx="membership-application.detail-screen.message-from-reviewer.section-title"
        variant="bodyMdBold"
      />
      <Box flexDirection="row" gap="relatedContentMarginLg">
        <Box backgroundColor="quoteLine" style={styles.quoteLine} />
        <ExpandableText numberOfLines={MAX_LINES} variant="bodyMdItalic" flex={1}>
          {statusUpdate.note}
        </ExpandableText>
      </Box>
      {statusUpdate.needsMoreInfoReason === "other" && (
        <Text tx="membership-application.detail-screen.message-from-reviewer.fix-comments:info-text" />
      )}
    </Box>
  )
}

/**
 * Just the width is set, because the row stretches the line to the height of the note beside it.
 */
const styles = StyleSheet.create({ quoteLine: { width: StyleSheet.hairlineWidth } })
