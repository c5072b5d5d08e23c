/*
 * Puts a dashed frame with a caption around whatever it is given, to set the closest office apart
 * from the others.
 */
import type { PropsWithChildren } from "react"
import { Box, Text } from "@/components/ComponentsIndex"

export const ClosestLocationFrame = ({ children }: PropsWithChildren) => (
  <Box
    gap="relatedContentMargin"
    paddingVertical="containerPaddingSm"
    paddingHorizontal="containerPaddingMd"
    borderWidth={1}
    borderStyle="dashed"
    borderColor="companyDetailClosestLocationBorder"
    borderRadius="s"
  >
    <Text text="Closest location" variant="bodySmItalic" />
    {children}
  </Box>
)
