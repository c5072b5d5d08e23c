/*
 * Shows a place as a pressable row and opens it in a maps service. A press first awaits
 * onRedirect, then calls openMaps, which was given onRedirectSuccess; a failure in the first step
 * is logged and ends the press there.
 */
import { observer } from "mobx-react-lite"
import { ListItem } from "@/components/list-item/ListItem"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { useLinker } from "@/hooks/linking/useLinker"
import type { LatLng } from "@/platform/map/contract"
import { getMapsURL } from "@/utils/getMapsURL"
import { logger, type RecordContextValue } from "@/utils/logger/LoggerIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

export type LocationCardProps = PressableProps & {
  location: { coordinates: LatLng; address: string; label?: string | null }
  /** Runs before the maps service opens; when it fails, nothing opens. */
  onRedirect?: (context: RecordContextValue) => unknown
  onRedirectSuccess?: () => void
}

/** A row that shows a place in a maps service. */
export const LocationCard = observer(
  ({ location, onRedirect, onRedirectSuccess, ...rest }: LocationCardProps) => {
    const { coordinates, address, label } = location
    const context = useRecordContext()
    const openMaps = useLinker(getMapsURL(coordinates), onRedirectSuccess)

    const redirect = async () => {
      try {
        // The await brings a rejected promise into the catch as well as a direct throw. Without a
        // callback it goes straight on.
        await onRedirect?.(context)
      } catch (error) {
        return logger.error(error, "Error on location card redirect")
      }
      await openMaps()
    }

    // A null or empty label makes the address the title and leaves out the subtitle. As rest comes
    // last, an onPress from the caller replaces redirect.
    return (
      <Pressable role="link" justifyContent="center" onPress={redirect} {...rest}>
        <ListItem icon="map-pin" title={label || address} subtitle={label ? address : undefined} />
      </Pressable>
    )
  },
)
