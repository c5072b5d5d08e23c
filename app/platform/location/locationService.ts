/*
 * Answers the app's questions about location through Expo, and cuts its detailed results down to
 * latitude and longitude.
 */
import {
  Accuracy,
  getCurrentPositionAsync,
  getLastKnownPositionAsync,
  type LocationObject,
} from "expo-location"

import type { LocationService } from "./contract"
import { requestPermission } from "./requestPermission"

const accuracies = { lowest: Accuracy.Lowest, balanced: Accuracy.Balanced }

const toPosition = ({ coords: { latitude, longitude } }: LocationObject) => ({ latitude, longitude })

export const locationService: LocationService = {
  requestPermission,
  lastKnownPosition: async (options) => {
    // Null means that nothing remembered meets the options, and is passed on as it is.
    const location = await getLastKnownPositionAsync(options)
    return location && toPosition(location)
  },
  currentPosition: async ({ accuracy, ...intervals }) => {
    // The accuracy's name is exchanged for Expo's constant, the intervals pass unchanged, and
    // Android shows no dialog about its location settings.
    const options = { ...intervals, accuracy: accuracies[accuracy], mayShowUserSettingsDialog: false }
    return toPosition(await getCurrentPositionAsync(options))
  },
}
