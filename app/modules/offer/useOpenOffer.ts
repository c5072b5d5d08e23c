import { type FullOffer, isOnlineOffer } from "@/models/ModelsIndex"
import { isSecondPress } from "@/platform/doublePress/isSecondPress"
import { useRecordContext } from "@/utils/records/useRecordContext"

type Options = {
  /** Names the section of the screen that is pressed. */
  code?: string
  /** Has to be short: browsers let a page open only right after the press. */
  prepare?: () => Promise<void>
}

/** Gives what opens an online offer's website. */
export const useOpenOffer = (offer: FullOffer, { code, prepare }: Options = {}) => {
  const recordContext = useRecordContext(code)

  return async () => {
    if (!isOnlineOffer(offer) || isSecondPress()) return
    if (prepare) await prepare()
    void offer.recordRedirect(recordContext ?? "")
    void offer.details.consumeMethod.goToOffer()
  }
}
