import type { ReactNode } from "react"
import { Box, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { TextProps } from "@/components/text/Text"
import { TITLE_MARGIN_BOTTOM } from "./feedModuleLayout"

type FeedModuleFrameProps = BoxProps & {
  titleTx: TextProps["tx"]
  /** Leads to more of what the module shows. */
  button: ReactNode
}

/** The ground and title row of a carousel in the home feed. */
export const FeedModuleFrame = ({ titleTx, button, children, ...rest }: FeedModuleFrameProps) => (
  <Box backgroundColor="feedModuleBackground" {...rest}>
    <Box
      flexDirection="row"
      alignItems="center"
      paddingHorizontal="screenPadding"
      marginBottom={TITLE_MARGIN_BOTTOM}
    >
      <Text role="heading" tx={titleTx} variant="bodyLgBold" flex={1} />
      {button}
    </Box>
    {children}
  </Box>
)
