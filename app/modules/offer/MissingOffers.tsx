import { useState } from "react"
import { Box, NoDataView } from "@/components/ComponentsIndex"
import type { OperationStatus } from "@/models/helpers/status"

type MissingOffersProps = { status?: OperationStatus; getOffers: () => void }

/** Stands below the offers that other screens have brought, until all of them have come. */
export const MissingOffers = ({ status, getOffers }: MissingOffersProps) => {
  const [haveCome, setHaveCome] = useState(false)
  if (status === "done" && !haveCome) setHaveCome(true)
  if (haveCome) return null
  return (
    <Box padding="screenPadding">
      <NoDataView flex={undefined} status={status} refresher={getOffers} />
    </Box>
  )
}
