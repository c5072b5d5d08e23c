/*
 * Works out the address of an online offer and opens it. The owner's own link is used as it is,
 * except for one partner shop, whose link is built anew for the account's country.
 */
import { getParent, types } from "mobx-state-tree"

import { openUrl } from "@/platform/urlOpener/openUrl"
import { CompanyKey } from "@/theme/wellKnownKeys"
import { getRedirectUrl } from "@/utils/getRedirectUrl"
import { logger } from "@/utils/logger/LoggerIndex"

import { asyncAction, type Flow } from "../helpers/asyncAction"
import { withAccount } from "../helpers/withAccount"
import { getKorvexUrl } from "./getKorvexUrl"
import type { Offer } from "./OfferModel"

/** Used on the owner's website. */
export const OnlineOfferDetailsModel = types
  .model("OnlineOfferDetails", {
    type: types.literal("online"),
    /** The address as the owner gave it. */
    rawlink: types.string,
    /** The website asks for a discount code. */
    hasCode: types.boolean,
  })
  .extend(withAccount)
  .views((self) => ({
    get link(): string {
      // The offer sits two levels above this node, so the details must be attached to it before
      // link is read.
      const offer = getParent<Offer>(self, 2)
      if (offer.ownerKey !== CompanyKey.Korvex) return self.rawlink
      // Without an account or its country, the Swedish shop is used.
      return getKorvexUrl(self.rawlink, self.account?.countryCode ?? "se")
    },
  }))
  .actions((self) => ({
    goToOffer: asyncAction(self, function* (): Flow {
      // The link is worked out inside the try, so a failure there is logged too and doesn't reach
      // the caller.
      try {
        const url = getRedirectUrl(self.link)
        logger.log(`Opening offer url: ${url}`)
        yield openUrl(url)
      } catch (error) {
        logger.error(error, "Failed to open offer url")
      }
    }),
  }))
