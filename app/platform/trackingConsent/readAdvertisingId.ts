import { getAdvertisingId } from "expo-tracking-transparency"

/** None on devices that have none, or keep it to themselves. */
export const readAdvertisingId = (): string | null => {
  try {
    return getAdvertisingId()
  } catch {
    return null
  }
}
