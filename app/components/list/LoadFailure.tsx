import { type ReactNode, useState } from "react"

import { Box } from "@/components/box/Box"
import { useAutoRetry } from "@/hooks/useAutoRetry"
import type { OperationStatus } from "@/models/helpers/status"

import { NoDataView } from "./NoDataView"

export type LoadFailureProps = {
  status: OperationStatus
  retry: () => void
  /** Tries again by itself, in place of `retry`. */
  retryUnasked?: () => void
  /** What stands there otherwise. */
  children?: ReactNode
}

/** Stands below what there is already, where the rest failed to load, until it has come. */
export const LoadFailure = ({ status, retry, retryUnasked = retry, children }: LoadFailureProps) => {
  const [hasFailed, setHasFailed] = useState(false)
  if (status !== "pending" && hasFailed !== (status === "error")) setHasFailed(!hasFailed)
  useAutoRetry(status, retryUnasked)

  if (!hasFailed) return children
  return (
    <Box padding="screenPadding">
      <NoDataView flex={undefined} backgroundColor={undefined} status={status} refresher={retry} />
    </Box>
  )
}
