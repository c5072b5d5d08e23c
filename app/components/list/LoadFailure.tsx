import { useState } from "react"

import { Box } from "@/components/box/Box"
import type { OperationStatus } from "@/models/helpers/status"

import { NoDataView } from "./NoDataView"

type LoadFailureProps = { status: OperationStatus; retry: () => void }

/** Stands below what there is already, where the rest failed to load, until it has come. */
export const LoadFailure = ({ status, retry }: LoadFailureProps) => {
  const [hasFailed, setHasFailed] = useState(false)
  if (status !== "pending" && hasFailed !== (status === "error")) setHasFailed(!hasFailed)
  if (!hasFailed) return null
  return (
    <Box padding="screenPadding">
      <NoDataView flex={undefined} status={status} refresher={retry} />
    </Box>
  )
}
