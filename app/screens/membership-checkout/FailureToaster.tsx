import { Box, Toaster } from "@/components/ComponentsIndex"
import { Time } from "@/utils/Time"

type FailureToasterProps = { visible: boolean; onDismiss: () => void }

/** Tells above the footer that follows it that a request failed. */
export const FailureToaster = ({ visible, onDismiss }: FailureToasterProps) => (
  <Box height={0} zIndex="saturn">
    {visible && (
      <Toaster variant="alert" tx="error.generic:one-line" timeout={5 * Time.SECOND} onDismiss={onDismiss} />
    )}
  </Box>
)
