/*
 * Lists one office location and records its opening on the offer of the screen, not on the
 * location. The location adds its key and logger metadata, so the records of several rows can be
 * told apart.
 */
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import { LocationListItem } from "@/modules/location-map/LocationListItem"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useScreenOffer } from "../ScreenOfferContext"

export const OfferLocationListItem = ({ location }: { location: OfficeLocation }) => {
  const offer = useScreenOffer()
  const context = useRecordContext()
  const record = () =>
    void offer.record({
      ...{ element: "txt_lnk", action: "opn", target: "offr_lctn", context },
      entities: { officeLocationKey: location.key },
      metadata: location.loggerMeta,
    })
  return <LocationListItem location={location} onOpened={record} />
}
