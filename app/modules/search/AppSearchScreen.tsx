import type { PropsWithChildren } from "react"
import { Box, SearchHeader } from "@/components/ComponentsIndex"

type SearchableTab = "home" | "calendar" | "memberships" | "career" | "offers" | "notifications"

/** The frame of a main tab's screen. */
export const AppSearchScreen = ({ children }: PropsWithChildren<{ tab: SearchableTab }>) => (
  <Box flex={1}>
    <SearchHeader removeBorder>
      <Box flex={1} />
    </SearchHeader>
    {children}
  </Box>
)
