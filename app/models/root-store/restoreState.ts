import { isRecord } from "@/utils/isRecord"
import { logger } from "@/utils/logger/LoggerIndex"

import { OrderModel } from "../cart/OrderModel"
import { fittingFields } from "../helpers/fittingFields"
import { initialState } from "./initialState"
import { RootStoreModel } from "./RootStoreModel"

type Slice = keyof typeof initialState

const asSaved = (value: unknown) => value
const asBoolean = (value: unknown) => Boolean(value)
const ifPostponed = (value: unknown) => (value === "postponed" ? value : undefined)

const asRecord = (value: unknown, name: string): Record<string, unknown> => {
  if (value === null || value === undefined) return {}
  if (isRecord(value)) return value
  logger.error(new Error(`The saved ${name} is no record`))
  return {}
}

/** Those that this run has found when it started, and reported. */
export const unreadableOrders = new Set<string>()

/** An order that can't be read mustn't cost the others. */
const readableOrders = (value: unknown) => {
  const orders = Object.entries(asRecord(value, "orders"))
  const readable = orders.filter(([, order]) => OrderModel.is(order))
  orders.filter((entry) => !readable.includes(entry)).forEach(([key]) => unreadableOrders.add(key))
  if (readable.length < orders.length) logger.error(new Error("Some of the saved orders can't be read"))
  return Object.fromEntries(readable)
}

/**
 * All that a new run takes over from the one before, with what a saved value becomes. Whatever isn't saved,
 * or is `undefined` here, starts with the models' defaults.
 */
export const restoreList = {
  authService: { leavingUserId: asSaved },
  cartStore: { orders: readableOrders },
  feedStore: { announcementStatus: asSaved },
  linkingService: { isFirstSession: (value) => (value === null ? false : value) },
  messagingService: {
    hasRequestedAndroidPermissionOnEnter: asBoolean,
    onboardAccountStatus: asSaved,
    shouldSetupMessaging: asBoolean,
  },
  offerCategoryStore: { offerCategories: asSaved },
  perkStore: { perks: asSaved },
  settingsStore: { language: asSaved, beenPromtedForFoodPreferences: asSaved },
  subjectAreaStore: { subjectAreaCategories: asSaved },
  uiStore: { appOnboardingStatus: ifPostponed, careerOnboardingStatus: ifPostponed },
  userLocation: { coordinates: asSaved, currentAccuracy: asSaved },
} satisfies Partial<Record<Slice, Record<string, (value: unknown) => unknown>>>

/** The state of a new run. What the models can't hold is reported, and only that starts afresh. */
export const restoreState = (saved: unknown): typeof initialState => {
  const savedState = asRecord(saved, "state")

  const slices = Object.entries(restoreList).map(([slice, fields]) => {
    const savedSlice = asRecord(savedState[slice], slice)
    const restored = Object.entries(fields)
      .map(([field, restore]) => [field, restore(savedSlice[field])] as const)
      .filter(([, value]) => value !== undefined)
    return [slice, fittingFields(RootStoreModel.properties[slice as Slice], Object.fromEntries(restored))]
  })
  return { ...initialState, ...Object.fromEntries(slices) }
}
