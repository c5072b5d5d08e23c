import { memo } from "react"
import { Box } from "@/components/box/Box"

/** The line that runs down a thread, on the left of its comments. */
export const CommentIndentation = memo(() => (
  <Box
    width={1}
    alignSelf="stretch"
    backgroundColor="boxBorder"
    marginLeft="relatedContentMarginSm"
    marginRight="relatedContentMargin"
  />
))
CommentIndentation.displayName = "CommentIndentation"
