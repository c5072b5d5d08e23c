import { CancelToken } from "apisauce"
import { type RefObject, useState } from "react"

import type { CancelTokenSource } from "./HttpClient"

/** One source of cancel tokens for the component's lifetime. Only its users cancel it. */
export const useCancelToken = (): RefObject<CancelTokenSource> => {
  const [cell] = useState(() => ({ current: CancelToken.source() }))
  return cell
}
