import { useRef } from "react"
import type { OnlineOffer } from "@/models/ModelsIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

/** Gives what opens an offer's website. The record has to be away before the app leaves the screen. */
export const useOpenOffer = (offer: OnlineOffer) => {
  const recordContext = useRecordContext()
  const isOpening = useRef(false)

  return async () => {
    if (isOpening.current) return
    isOpening.current = true
    await offer.recordRedirect(recordContext ?? "")
    await offer.details.consumeMethod.goToOffer()
    isOpening.current = false
  }
}
