import { Box } from "@/components/box/Box"
import { Spinner } from "@/components/spinner/Spinner"
import { Text } from "@/components/text/Text"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { OperationStatus } from "@/models/helpers/status"

type CarouselEmptyStateProps = { placeholderTx?: TxKeyPath; status?: OperationStatus }

export const CarouselEmptyState = ({
  placeholderTx = "placeholder-fallback",
  status,
}: CarouselEmptyStateProps) => {
  const isPending = status === "pending"
  return (
    <Box
      flex={1}
      minHeight={69}
      alignItems="center"
      justifyContent="center"
      borderRadius="xs"
      backgroundColor={isPending ? undefined : "carouselEmptyStateBackground"}
    >
      {isPending ? <Spinner /> : <Text tx={placeholderTx} color="textSecondary" />}
    </Box>
  )
}
