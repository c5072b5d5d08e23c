import { memo } from "react"
import { Box, CommentIndentation } from "@/components/ComponentsIndex"

/** Carries the thread's line on to the next comment. */
export const CommentSeparator = memo(() => (
  <Box flexDirection="row" height={8}>
    <CommentIndentation />
  </Box>
))
CommentSeparator.displayName = "CommentSeparator"
