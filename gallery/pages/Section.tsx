/*
 * Sets a heading above a row of children that wraps when it runs out of width; a child that should
 * fill the row needs a width of its own, such as 100%.
 */
import type { PropsWithChildren } from "react"
import { Box, Text } from "@/components/ComponentsIndex"

export const Section = ({ title, children }: PropsWithChildren<{ title: string }>) => (
  <Box gap="relatedContentMargin" marginBottom="contentMarginMd">
    <Text role="heading" text={title} variant="titleXs" color="textSecondary" />
    <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="relatedContentMargin">
      {children}
    </Box>
  </Box>
)
