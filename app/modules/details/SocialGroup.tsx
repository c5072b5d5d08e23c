import { Box } from "@/components/box/Box"
import type { Social } from "@/models/value/ContactDetailsModel"
import { WINDOW_WIDTH } from "@/theme/ThemeIndex"
import { SocialButton } from "./SocialButton"

/** As many buttons stand wide apart; more share the row. */
export const BREAKPOINT = WINDOW_WIDTH > 350 ? 4 : 3

const getAlignment = (count: number) => {
  if (count === BREAKPOINT) return "center"
  return count < BREAKPOINT ? "flex-start" : "space-between"
}

export const SocialGroup = ({ socials }: { socials: readonly Social[] }) => (
  <Box
    flexDirection="row"
    justifyContent={getAlignment(socials.length)}
    paddingHorizontal="containerPaddingMd"
    paddingTop="containerPaddingMd"
  >
    {/* The links themselves leave the store with each reading, and React looks at old props. */}
    {socials.map(({ recordTargetId, type, url }, index) => (
      <SocialButton
        key={index}
        {...{ recordTargetId, type, url }}
        marginLeft={index > 0 && socials.length <= BREAKPOINT ? "contentMarginXl" : undefined}
      />
    ))}
  </Box>
)
