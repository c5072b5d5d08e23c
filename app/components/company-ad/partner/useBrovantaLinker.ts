/*
 * Ties a press on the campaign to the partner's click URL and to the record of the ad that stands
 * for the campaign. The tracking permission shapes that URL, which is wrapped in a redirect before
 * the linker gets it.
 */
import { useMemo } from "react"
import { useCompanyAd } from "@/hooks/data/useCompanyAd"
import { useLinker } from "@/hooks/linking/useLinker"
import { usePermission } from "@/hooks/permission/usePermission"
import { getPartnerClickUrl } from "@/models/company-ad/getPartnerAdUrl"
import { isSecondPress } from "@/platform/doublePress/isSecondPress"
import { readAdvertisingId } from "@/platform/trackingConsent/readAdvertisingId"
import { trackingPermissions } from "@/platform/trackingConsent/trackingPermissions"
import { BoosterKey } from "@/theme/wellKnownKeys"
import { getRedirectUrl } from "@/utils/getRedirectUrl"
import { useRecordContext } from "@/utils/records/useRecordContext"

/** The ad that stands for the whole campaign of the insurance partner. */
export const useBrovantaBooster = () =>
  useCompanyAd(
    __TEST_ENV__ ? BoosterKey.BrovantaAug24Test : BoosterKey.BrovantaAug24Feed,
    "checkout-completed",
  ).companyAd

/** Gives what a press on anything of the insurance partner's campaign does. */
export const useBrovantaLinker = () => {
  const companyAd = useBrovantaBooster()
  const context = useRecordContext()
  const isGranted = usePermission(trackingPermissions).permission?.granted ?? false
  // The advertising ID is read just when tracking is granted, and again only when the grant
  // changes.
  const clickUrl = useMemo(
    () => getPartnerClickUrl({ isGranted, advertisingId: isGranted ? readAdvertisingId() : null }),
    [isGranted],
  )
  const openLink = useLinker(getRedirectUrl(clickUrl))

  return () => {
    // While there is no ad to record against, a press neither records nor opens the link.
    if (!companyAd || isSecondPress()) return
    // Not awaited, so a slow record can't hold up the link.
    void companyAd.record({ element: "crd", action: "opn", target: "bst", context }, companyAd.url !== null)
    void openLink()
  }
}
