import type { OperationStatus } from "@/models/helpers/status"
import { useLostConnection } from "@/utils/useLostConnection"

/** Without a connection, what is to be loaded has failed until that is back: at the door, nobody should wait for it. */
export const useOfflineStatus = (status: OperationStatus): OperationStatus => {
  const isConnectionLost = useLostConnection()
  return isConnectionLost && status === "pending" ? "error" : status
}
