/*
 * Moves the egg through three states kept in the UI store: "hidden", then "found" once the offer
 * filter allows it, then "inactive" when the celebration is dismissed. The modal shows only while
 * the state is "found".
 */
import { useEffect } from "react"
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CelebrationModal } from "@/modules/hunt/CelebrationModal"
import { logger } from "@/utils/logger/LoggerIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

const DELAY = 500

/** Celebrates with those who found the festival partner's offer by looking for nothing else. */
export const PlgOfferCelebration = observer(() => {
  const { uiStore, offerStore } = useStores()
  const { easterEggs } = uiStore
  const context = useRecordContext()
  const isDiscovered = easterEggs.plgOffer === "hidden" && offerStore.filter.canShowPlgOffer
  const isFound = easterEggs.plgOffer === "found"

  // The cleanup cancels the pending step if the filter changes or the screen closes within the 500
  // ms, and the egg stays hidden.
  useEffect(() => {
    if (!isDiscovered) return
    const timer = setTimeout(() => easterEggs.setProp("plgOffer", "found"), DELAY)
    return () => clearTimeout(timer)
  }, [isDiscovered, easterEggs])
  // Records on the change to "found", not on other renders.
  useEffect(() => {
    if (isFound) void logger.record({ element: "detl", action: "opn", target: "egg_plg_offr", context })
  }, [isFound, context])

  if (!isFound) return null
  return <CelebrationModal onDismiss={() => easterEggs.setProp("plgOffer", "inactive")} />
})
