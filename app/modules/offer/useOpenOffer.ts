import { useRef } from "react"
import { type FullOffer, isOnlineOffer } from "@/models/ModelsIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

/**
 * Gives what opens an online offer's website. The record has to be away before the app leaves the screen. The code
 * names the section of the screen that is pressed.
 */
export const useOpenOffer = (offer: FullOffer, code?: string) => {
  const recordContext = useRecordContext(code)
  const isOpening = useRef(false)

  return async () => {
    if (isOpening.current || !isOnlineOffer(offer)) return
    isOpening.current = true
    await offer.recordRedirect(recordContext ?? "")
    await offer.details.consumeMethod.goToOffer()
    isOpening.current = false
  }
}
