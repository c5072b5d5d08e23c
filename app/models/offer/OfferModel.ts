/*
 * Keeps one offer and carries out what a student does with it: saving, redeeming, fetching a code
 * and sharing. Records from lists and from the detail request all enter through `setSelf`, which
 * merges them into what is held, so that a short record doesn't wipe a full one. The views derive
 * labels, distances and the owner from the fields and the root store. `setSelf`, `toggleSaved` and
 * `consume` share state in a closure that tells them which parts of an incoming record are out of
 * date. The guards at the end narrow an offer by the details it has.
 */
import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { translate } from "@/i18n/I18nIndex"
import { type ApiError, getErrorCode } from "@/services/api/ApiIndex"
import { getOfferCode } from "@/services/api/offer/getOfferCode"
import { saveOffers } from "@/services/api/offer/saveOffers"
import { unsaveOffers } from "@/services/api/offer/unsaveOffers"
import { OfferKey } from "@/theme/wellKnownKeys"
import { logger, type RecordContextValue } from "@/utils/logger/LoggerIndex"
import { createLink } from "@/utils/navigation/links/createLink"
import { formatDay } from "@/utils/formatDay"

import { CompanyModel } from "../company/CompanyModel"
import { haversineDistance } from "../company/distances"
import { getClosestLocation } from "../company/getClosestLocation"
import type { OfficeLocation } from "../company/OfficeLocationModel"
import { OfficeReferencesModel } from "../company/OfficeReferencesModel"
import { putClosestFirst } from "../company/putClosestFirst"
import { DepartmentModel } from "../department/DepartmentModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asOpenChange } from "../helpers/asOpenChange"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createToggle } from "../helpers/createToggle"
import { getTimeFromNow } from "../helpers/getTimeFromNow"
import { hasPassed } from "../helpers/hasPassed"
import { modelAsserter } from "../helpers/modelAsserter"
import { openReference } from "../helpers/openReference"
import { pressClock } from "../helpers/pressClock"
import { resetStatus } from "../helpers/resetStatus"
import { runRequest } from "../helpers/runRequest"
import { sendToggles } from "../helpers/sendToggles"
import { shareLink } from "../helpers/shareLink"
import { status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRecords } from "../helpers/withRecords"
import { withRootStore } from "../helpers/withRootStore"
import { ImageSourceModel } from "../value/ImageSourceModel"
import { createConsumptionSender } from "./createConsumptionSender"
import { getConsumeErrorMessage, REDEEMED_BEFORE } from "./getConsumeErrorMessage"
import { getEndingSoonLabel } from "./getEndingSoonLabel"
import { getOfferLoggermeta } from "./getOfferLoggermeta"
import { OfferCategoryModel } from "./OfferCategoryModel"
import { type OfferDetails, OfferDetailsModel } from "./OfferDetailsModel"

export const TOP_OFFER_LOCATION_COUNT = 1

/** The largest distance, in kilometres, that is worth telling. */
const NEAR = 5
const CODES_DEPLETED = "0"

/**
 * Kept apart from the views and actions, so that they can use `OfferSnapshot` without the model's
 * type referring to itself.
 */
const OfferFieldsModel = types.model("Offer", {
  key: types.identifier,
  category: openReference(OfferCategoryModel),
  coverImage: ImageSourceModel,
  description: types.maybeNull(types.string),
  /** Without one, the offer has no end. */
  endDate: types.maybeNull(types.Date),
  isSaved: types.boolean,
  /** Where the offer holds. */
  locations: OfficeReferencesModel,
  /** The store takes in no offer whose owner it lacks. */
  owner: types.union(
    types.model({ type: types.literal("company"), company: types.reference(CompanyModel) }),
    types.model({ type: types.literal("department"), department: types.reference(DepartmentModel) }),
  ),
  startDate: types.Date,
  title: types.string,
  /** There once the full record has been loaded. */
  details: types.maybe(OfferDetailsModel),
  /** The student's discount code, once it has been fetched. */
  code: types.maybe(types.string),
  /** The place in the offer feed, from 1. Offers that aren't in it have 0. */
  feedIndex: types.optional(types.integer, 0),
  showVerifyStudentDialog: false,
  showMissingMembershipDialog: false,
})

/**
 * Request states are volatile and thus not part of it, so taking over a record leaves a running
 * request's status alone.
 */
export type OfferSnapshot = SnapshotIn<typeof OfferFieldsModel>

/** A discount that a company or a student organisation gives students. */
export const OfferModel = OfferFieldsModel.volatile(status<"consume", ApiError>("consume"))
  .volatile(status<"getCode", ApiError>("getCode"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .views((self) => ({
    get ownerKey(): string {
      return self.owner.type === "company" ? self.owner.company.key : self.owner.department.key
    },
    get ownerName(): string {
      return self.owner.type === "company" ? self.owner.company.name : self.owner.department.name
    },
    get ownerAvatar() {
      if (self.owner.type === "department") {
        const { logo, avatarFallback } = self.owner.department
        return { logo, avatarFallback }
      }
      const { logo, name } = self.owner.company
      // A company brings no fallback of its own, so its name serves as one.
      return { logo, avatarFallback: { text: name, watermark: 0 } }
    },
    get loggermeta() {
      const { owner } = self
      const ownerMetadata = owner.type === "company" ? owner.company.loggermeta : owner.department.loggerMeta
      // The snapshot holds the owner as a bare key, so the owner's metadata is handed over beside
      // it.
      return getOfferLoggermeta(getSnapshot<OfferSnapshot>(self), ownerMetadata)
    },
    get defaultViewRecordTarget() {
      return "offr"
    },
    get timeSincePublished(): string {
      return getTimeFromNow(self.startDate, self.rootStore.settingsStore.language)
    },
    get locationList(): OfficeLocation[] {
      return self.rootStore.officeLocationStore.officesOf(self.locations)
    },
    get expiredLabel(): string | null {
      return self.endDate && hasPassed(self.endDate.getTime()) ? translate("offers.expired") : null
    },
    get endingSoonLabel(): string | null {
      // Without an end date the null itself is passed on.
      return self.endDate && getEndingSoonLabel(self.endDate)
    },
    get formattedEndDate(): string | null {
      return self.endDate && formatDay(self.endDate, "ddd D MMM, YYYY")
    },
    /** The insurance partner's campaign. */
    get isBrovantaOffer(): boolean {
      return self.key === OfferKey.BrovantaAug24
    },
    get getCodeErrorMessage(): string {
      const isDepleted = self.getCodeError?.code === CODES_DEPLETED
      return translate(
        `offers.code-screen.error.${isDepleted ? "merchant-discount-codes-depleted" : "fallback"}`,
      )
    },
    get consumeErrorMessage(): string | undefined {
      const method = self.details?.consumeMethod
      // Stays null for online offers and before the details are loaded, so the message has to do
      // without a time then.
      const consumableAt = method?.type === "consumable" ? method.consumableAt : null
      return getConsumeErrorMessage(self.consumeError?.code, consumableAt)
    },
  }))
  .views((self) => ({
    get hasLocations(): boolean {
      return self.locationList.length > 0
    },
    get closestLocation(): OfficeLocation | null {
      const { coordinates } = self.rootStore.userLocation
      // Null until the user's position is known, and the views below then leave out the distance
      // and the sorting.
      return coordinates && getClosestLocation(self.locationList, coordinates)
    },
  }))
  .views((self) => ({
    get sortedLocations(): OfficeLocation[] {
      const { closestLocation, locationList } = self
      // Only the closest place is moved. The rest keep their order and aren't sorted by distance.
      return closestLocation ? putClosestFirst(locationList, closestLocation) : locationList
    },
    get distanceToClosestLocationLabel(): string | null {
      const { coordinates } = self.rootStore.userLocation
      if (!coordinates || !self.closestLocation) return null

      const distance = haversineDistance(self.closestLocation.coordinates, coordinates)
      // Rounds up to the next whole kilometre: 0.4 gives "< 1km" and 4.2 gives "< 5km". Exactly 5
      // still counts as near and gives "< 6km".
      return distance > NEAR ? null : `< ${Math.floor(distance + 1)}km`
    },
  }))
  .views((self) => ({
    get topLocations(): OfficeLocation[] {
      return self.sortedLocations.slice(0, TOP_OFFER_LOCATION_COUNT)
    },
    get distanceOrExpiredLabel(): string | null {
      // An offer that has ended shows that, however near it is.
      return self.expiredLabel ?? self.distanceToClosestLocationLabel
    },
  }))
  .extend(
    withRecords((self) => ({
      target: self.defaultViewRecordTarget,
      entities: {
        rootCompanyKeys: self.owner.type === "company" ? [self.ownerKey] : [],
        rootDepartmentKeys: self.owner.type === "department" ? [self.ownerKey] : [],
        offerKey: self.key,
      },
      metadata: self.loggermeta,
    })),
  )
  .actions((self) => ({
    // Changes only the local state and sends nothing. It sits in an earlier block because
    // `createToggle` below needs it as a finished action.
    toggleLocalSaved(): void {
      self.isSaved = !self.isSaved
    },
    // Called without an argument it closes the dialog, as does the one below.
    setShowVerifyStudentDialog(shouldShow = false) {
      self.showVerifyStudentDialog = shouldShow
    },
    setShowMissingMembershipDialog(shouldShow = false) {
      self.showMissingMembershipDialog = shouldShow
    },
    // `setSelf` keeps any place other than 0, so an offer has to leave the feed before it can get
    // a new place.
    leaveFeed() {
      self.feedIndex = 0
    },
    recordRedirect: (context: string) =>
      self.record({ action: "opn", element: "btn", target: "offr_url", context }, true),
  }))
  .actions((self) => {
    // Shared by `toggleSaved` and `setSelf`: a record that comes in around a press has its
    // `isSaved` passed through this toggle, which decides the value to hold.
    const saveToggle = createToggle(() => self.isSaved, self.toggleLocalSaved)
    // The count of `pressClock` at the last answered redemption, or 0 if there was none. `setSelf`
    // compares against it.
    let latestConsume = 0
    /** `lastConsume` is by the phone's clock until the server's own record comes. */
    let isPhoneTime = false
    // Made once per offer and not per press, so what it remembers lasts from one press to the
    // next.
    const sendConsumption = createConsumptionSender()
    return {
      /** Takes over a newer record. What it leaves out stays. */
      setSelf(snapshot: OfferSnapshot) {
        const held = getSnapshot<OfferSnapshot>(self)
        // Details from before the student redeemed the offer would open it again.
        const newDetails = pressClock.isBefore(latestConsume) ? undefined : snapshot.details
        // Newer values win through the spreads, and the entries after them are the exceptions. A
        // record without details falls back to the held ones. A held place in the feed wins, so 3
        // stays 3 when 7 comes in, while 0 becomes 7. Locations are merged, and the code is always
        // the one held here.
        applyCheckedSnapshot(self, {
          ...held,
          ...snapshot,
          details: newDetails ?? held.details,
          feedIndex: held.feedIndex || snapshot.feedIndex,
          locations: { ...held.locations, ...snapshot.locations },
          code: held.code,
          isSaved: saveToggle.keep(snapshot.isSaved),
          // A refresh in the background must not close a dialog that the student is typing in.
          showVerifyStudentDialog: held.showVerifyStudentDialog,
          showMissingMembershipDialog: held.showMissingMembershipDialog,
        })
        // `lastConsume` now comes from the server. If the details were missing or out of date, the
        // phone's time is still in place and the mark must stay.
        if (newDetails) isPhoneTime = false
      },
      /** Shows at once. */
      toggleSaved: asyncAction(self, function* (): Flow {
        logger.log("toggleSaved")
        self.toggleLocalSaved()
        // Read after the toggle, so `isSaved` is the state that the student wants and that is
        // sent.
        const { key, isSaved } = self
        // Not waited for, so that recording the press doesn't hold up the request.
        void self.record({ element: "btn_fav", action: isSaved ? "tgln" : "tglf" })
        yield sendToggles(self, [saveToggle], isSaved, isSaved ? saveOffers([key]) : unsaveOffers([key]))
      }),
      /** Redeems the offer in a shop. */
      consume: asyncAction(self, function* (): Flow {
        // A second press during the request does nothing, so a double press redeems once.
        if (self.consumeStatus === "pending") return
        const before = self.details?.consumeMethod
        // A time by the phone's clock can differ from the server's for the same redemption, so
        // comparing the two would prove nothing.
        const isKnown = before?.type === "consumable" && !isPhoneTime
        // An offer not yet redeemed gives `Number(null)`, which is 0 and a known state. Undefined
        // means that the last redemption isn't known for certain.
        const send = sendConsumption(self.key, isKnown ? Number(before.lastConsume) : undefined)
        // Wraps the sender to reload the offer after a refusal, before the result reaches
        // `runRequest`.
        const request: typeof send = async (client, config) => {
          const result = await send(client, config)
          // That may have been on another phone: the till is to see when.
          if (getErrorCode(result) === REDEEMED_BEFORE) await self.rootStore.offerStore.getOffer(self.key)
          // The refusal goes on unchanged. As the reload was awaited, the time of the next
          // redemption is in place when the error shows.
          return result
        }
        yield* runRequest(self, "consume", asOpenChange(request), ({ consumedAt }) => {
          // Read anew and not taken from `before`, because `setSelf` may have changed the details
          // during the request.
          const method = self.details?.consumeMethod
          // Starts the wait at once, by the phone's clock if the answer names no time.
          if (method?.type === "consumable") method.lastConsume = new Date(consumedAt ?? Date.now())
          isPhoneTime = consumedAt === undefined
          // From here on `setSelf` drops the details of records that were asked for before this
          // answer. Without it, a slow load could put back the old `lastConsume`.
          latestConsume = pressClock.countAnswer()
        })
      }),
      resetConsumeState: () => resetStatus(self, "consume"),
      /** Fetches the discount code. Once it is there it stays. */
      getCode: asyncAction(self, function* (): Flow {
        // With a code held or on its way no request is sent, so screens may call this as often as
        // they like.
        if (self.code || self.getCodeStatus === "pending") return
        yield* runRequest(self, "getCode", getOfferCode(self.key), ({ code }) => {
          self.code = code
        })
      }),
      share: asyncAction(self, (context: RecordContextValue) => {
        const { key, title, description, coverImage } = self
        logger.log(`shareOffer with key ${key}`)
        // A missing description is null in the model but has to be undefined here.
        const socialMeta = { title, descriptionText: description ?? undefined, imageUrl: coverImage.url.lg }
        return shareLink(self, {
          type: "offer",
          name: "this offer",
          // Passed as a function, so the link is made only when `shareLink` calls for it.
          createLink: () => createLink({ page: "offer", key, socialMeta }),
          logShare: logger.analytics.logShareOffer,
          context,
        })
      }),
    }
  })

export interface Offer extends Instance<typeof OfferModel> {}
export type FullOffer = Offer & { details: OfferDetails }
/**
 * Picks from the union of redeeming methods the one with this `type`, so its own fields can be
 * used without another check.
 */
type WithConsumeMethod<Type> = FullOffer & {
  details: { consumeMethod: Extract<OfferDetails["consumeMethod"], { type: Type }> }
}
export type OnlineOffer = WithConsumeMethod<"online">
export type ConsumableOffer = WithConsumeMethod<"consumable">
export type OfferWithRequiredMemberships = FullOffer & {
  details: { requiredMemberships: NonNullable<OfferDetails["requiredMemberships"]> }
}

export const isOffer = modelAsserter(OfferModel)

/**
 * The three guards below build on this one, so they are all false for an offer without details. An
 * offer that isn't online therefore needn't be a consumable one.
 */
export const isFullOffer = (value: unknown): value is FullOffer => isOffer(value) && Boolean(value.details)

export const isOnlineOffer = (value: unknown): value is OnlineOffer =>
  isFullOffer(value) && value.details.consumeMethod.type === "online"

export const isConsumableOffer = (value: unknown): value is ConsumableOffer =>
  isFullOffer(value) && value.details.consumeMethod.type === "consumable"

export const isOfferWithRequiredMemberships = (value: unknown): value is OfferWithRequiredMemberships =>
  isFullOffer(value) && value.details.requiredMemberships !== null
