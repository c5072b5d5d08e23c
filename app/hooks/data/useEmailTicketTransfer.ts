/*
 * Loads one email ticket transfer and gives just the record and a loading flag. A caller gets
 * neither the status nor a way to ask again, but can replace settings through `options`, which are
 * spread last.
 */
import { useStores } from "@/models/root-store/RootStoreIndex"

import { type LoadingOptions, useData } from "./useData"

export const useEmailTicketTransfer = (emailTicketTransferKey: string, options?: LoadingOptions) => {
  const { getEmailTicketTransfer, emailTicketTransferByKey, getEmailTicketTransferStatus } =
    useStores().emailTicketTransferStore
  const { data, loading } = useData({
    fetcher: getEmailTicketTransfer,
    dataKeys: emailTicketTransferKey,
    getter: emailTicketTransferByKey,
    status: getEmailTicketTransferStatus,
    ...options,
  })
  return { emailTicketTransfer: data, loading }
}
