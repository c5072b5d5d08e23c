import type { PropsWithChildren } from "react"
import { observer } from "mobx-react-lite"
import { useOffer } from "@/hooks/data/DataHooksIndex"

/** Loads the offer for a screen that leaves this to the one before it. */
export const OfferContainer = observer(({ offerKey, children }: PropsWithChildren<{ offerKey: string }>) => {
  useOffer(offerKey)
  return <>{children}</>
})
