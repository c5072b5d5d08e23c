import { memo, useEffect, useRef } from "react"
import { usePermission } from "@/hooks/permission/usePermission"
import { getPartnerImpressionUrl } from "@/models/company-ad/getPartnerAdUrl"
import { readAdvertisingId } from "@/platform/trackingConsent/readAdvertisingId"
import { trackingPermissions } from "@/platform/trackingConsent/trackingPermissions"
import { logger } from "@/utils/logger/LoggerIndex"

/** Tells the insurance partner, once the user has said whether they may be tracked, that its campaign was seen. */
export const BrovantaPixel = memo(() => {
  const { status, granted = false } = usePermission(trackingPermissions).permission ?? {}
  const isArmed = useRef(true)

  useEffect(() => {
    if (!isArmed.current || !status || status === "undetermined") return
    isArmed.current = false
    if (!__PRODUCTION__) return

    const url = getPartnerImpressionUrl({
      isGranted: granted,
      advertisingId: granted ? readAdvertisingId() : null,
    })
    // Any answer will do, also one that browsers keep from the page.
    fetch(url, { mode: "no-cors" }).then(
      () => logger._record("brovanta_aug_24_pixel_triggered"),
      () => {
        isArmed.current = true
      },
    )
  }, [status, granted])
  return null
})
BrovantaPixel.displayName = "BrovantaPixel"
