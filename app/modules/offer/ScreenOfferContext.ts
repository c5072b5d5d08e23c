import { createContext, useContext } from "react"
import type { Offer } from "@/models/ModelsIndex"

const ScreenOfferContext = createContext({} as Offer)

export const OfferDetailScreenProvider = ScreenOfferContext.Provider

/** The offer that the screen is about. Outside such a screen it has no fields. */
export const useScreenOffer = () => useContext(ScreenOfferContext)
