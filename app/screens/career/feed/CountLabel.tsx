import { FadeIn, FadeOut } from "react-native-reanimated"
import { AnimatedBox, Box, Spinner, Text } from "@/components/ComponentsIndex"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"
import { EXTENSION_HEIGHT } from "@/theme/ThemeIndex"

const fadeIn = FadeIn.duration(200)
const fadeOut = FadeOut.duration(200)

/** Nothing has been loaded yet, as when the first page has failed. */
const UNKNOWN = "0+"

type CountLabelProps = {
  tx: TxKeyPath
  /** A number, with a "+" while there may be more. */
  count: string
  status: OperationStatus
}

/** Tells above a list how much there is in it. */
export const CountLabel = ({ tx, count, status }: CountLabelProps) => (
  <Box
    height={EXTENSION_HEIGHT}
    alignItems="flex-start"
    justifyContent="center"
    paddingHorizontal="screenPadding"
    backgroundColor="background"
  >
    {status === "pending" ? (
      <Spinner />
    ) : (
      count !== UNKNOWN && (
        <AnimatedBox entering={fadeIn} exiting={fadeOut}>
          <Text tx={tx} txOptions={{ count }} variant="bodySm" color="textSecondary" />
        </AnimatedBox>
      )
    )}
  </Box>
)
