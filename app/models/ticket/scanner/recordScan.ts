import { logger } from "@/utils/logger/LoggerIndex"

type Scanner = { readonly account: object | undefined }

/** Records what an organiser does at the door. Without an account there is nobody to tell the server about. */
export const recordScan = (
  { account }: Scanner,
  action: string,
  targetKey: string,
  metadata: Record<string, string>,
) => {
  if (account) logger.recordUserAction(action, targetKey, metadata)
  else logger._record(action, { target_key: targetKey, ...metadata })
}
