/*
 * Holds an event with what screens show of it and what users do with it. Records come in through
 * `setSelf`, which merges a newer snapshot with the held state, so that a short record from a list
 * leaves the loaded details alone. The views are stacked in blocks because each block's `self` is
 * typed with the members of those before it: ticket types first, then sales status and
 * memberships, then the badge. The last actions send saves and posts and fit the answers to what
 * has come in meanwhile. The guards at the end narrow an activity to one with details, tickets or
 * cohosts.
 */
import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { openShareSheet } from "@/platform/share/openShareSheet"
import { saveActivity } from "@/services/api/activity/saveActivity"
import { unsaveActivity } from "@/services/api/activity/unsaveActivity"
import { createSingleSender } from "@/services/api/createSingleSender"
import { createPost } from "@/services/api/post/createPost"
import { findPost } from "@/services/api/post/findPost"
import { getPostsByActivity } from "@/services/api/post/getPostsByActivity"
import type { PostDto } from "@/services/api/post/partialPostMapper"
import { postMapper } from "@/services/api/post/postMapper"
import { NO_REACTIONS } from "@/services/api/reaction/reactionsMapper"
import { getRandomItem } from "@/utils/getRandomItem"
import { logger } from "@/utils/logger/LoggerIndex"
import { createDynamicLink } from "@/utils/navigation/links/createDynamicLink"
import { uniqueElementsByKey } from "@/utils/uniqueElementsByKey"

import type { CompanyAd } from "../company-ad/CompanyAdModel"
import { SlimDepartmentModel } from "../department/SlimDepartmentModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asOpenChange } from "../helpers/asOpenChange"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createToggle } from "../helpers/createToggle"
import { getTimeFromNow } from "../helpers/getTimeFromNow"
import { hasPassed } from "../helpers/hasPassed"
import { modelAsserter } from "../helpers/modelAsserter"
import { runRequest } from "../helpers/runRequest"
import { sendToggles } from "../helpers/sendToggles"
import { type RequestOutcome, status } from "../helpers/status"
import { withAccount } from "../helpers/withAccount"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRecords } from "../helpers/withRecords"
import { withRootStore } from "../helpers/withRootStore"
import type { MembershipType } from "../membership/MembershipTypeModel"
import { isOwnText } from "../post/isOwnText"
import { PostReferencesModel, withPosts } from "../post/withPosts"
import type { Ticket } from "../ticket/TicketModel"
import type { TicketType } from "../ticket/TicketTypeModel"
import { CoverImageModel } from "../value/CoverImageModel"
import { ActivityCategoryModel } from "./ActivityCategoryModel"
import { ActivityDetailsModel } from "./ActivityDetailsModel"
import { formatStartDate, formatTimeRange, formatTimeRangeShort } from "./formatTimeRange"
import { getActivityPriceLabel } from "./getActivityPriceLabel"
import { getSalesStatus, type SalesStatus } from "./getSalesStatus"
import { getStatusBadge, type StatusBadge } from "./getStatusBadge"

/**
 * Limits the avatars only: `hostCount` and `cohostCount` still count all departments.
 */
const AVATAR_COUNT = 3
/**
 * In characters, for the description that goes with a shared link.
 */
const PREVIEW_LENGTH = 500

/**
 * The stored fields stand apart from the views and actions, so that `ActivitySnapshot` can be
 * derived from them and then used by `setSelf` without the type depending on itself.
 */
const ActivityFieldsModel = types.model("Activity", {
  key: types.identifier,
  activityTypes: types.maybe(types.array(ActivityCategoryModel)),
  coverImage: CoverImageModel,
  createdAt: types.Date,
  description: types.string,
  endDate: types.Date,
  hasTickets: types.boolean,
  /** The activity is in the calendar. */
  isCalendarItem: types.boolean,
  /** The activity came with the home feed. */
  isFeedItem: types.boolean,
  isSaved: types.boolean,
  posts: PostReferencesModel,
  slimCohosts: types.maybeNull(types.array(SlimDepartmentModel)),
  slimHost: SlimDepartmentModel,
  startDate: types.Date,
  title: types.string,
  /** There once the full record has been loaded. */
  details: types.maybe(ActivityDetailsModel),
})

export type ActivitySnapshot = SnapshotIn<typeof ActivityFieldsModel>
type PostForm = { message: string; fileUploadKeys: string[] }
type SlimDepartment = Instance<typeof SlimDepartmentModel>

/**
 * Of five departments the first three come out, in their order. One without a logo has no source
 * and leaves only the fallback.
 */
const avatarsOf = (departments: readonly SlimDepartment[]) =>
  departments.slice(0, AVATAR_COUNT).map(({ key, logo, avatarFallback }) => ({
    source: logo?.get("md"),
    fallback: avatarFallback,
    recyclingKey: key,
    borderWidth: 2,
  }))

/** An event of one or more departments. */
export const ActivityModel = ActivityFieldsModel.volatile(status("getPosts"))
  .volatile(status("createPost"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withAccount)
  .extend(withPosts((activityKey, page) => getPostsByActivity({ activityKey, ...page })))
  .views((self) => ({
    // The main host comes first, which `avatarGroup` relies on to show it before the others.
    // Cohosts that are null count as none.
    get hosts(): SlimDepartment[] {
      return [self.slimHost, ...(self.slimCohosts ?? [])]
    },
    get cohostCount(): number {
      return self.slimCohosts?.length ?? 0
    },
    get departmentKey(): string {
      return self.slimHost.key
    },
    get departmentName(): string {
      return self.slimHost.name
    },
    get cohostAvatarGroup() {
      return avatarsOf(self.slimCohosts ?? [])
    },
  }))
  .views((self) => ({
    get hostCount(): number {
      return self.hosts.length
    },
    get hasCohosts(): boolean {
      return self.cohostCount > 0
    },
    get avatarGroup() {
      return avatarsOf(self.hosts)
    },
    // Asks about the host and the cohosts together. Until there is an account the answer is no.
    get accountIsAdministrator(): boolean {
      return self.account?.isAdmin(self.hosts.map(({ key }) => key)) ?? false
    },
  }))
  .views((self) => ({
    // Turns true as time passes, without any change to the record, and the views built on it
    // follow.
    get hasExpired(): boolean {
      return hasPassed(self.endDate.getTime())
    },
    get formattedStartDate(): string {
      return formatStartDate(self.startDate)
    },
    get formattedTimeRange(): string {
      return formatTimeRange(self.startDate, self.endDate)
    },
    get formattedTimeRangeShort(): string {
      return formatTimeRangeShort(self.startDate, self.endDate)
    },
    /** How long ago the activity was published. */
    get timeSinceLabel(): string {
      return getTimeFromNow(self.createdAt, self.rootStore.settingsStore.language)
    },
  }))
  .views((self) => ({
    // Null means that the activity sells no tickets or that its details aren't loaded yet. An
    // empty list is a sale without ticket types.
    get ticketTypes(): TicketType[] | null {
      const ticketTypes = self.details?.ticketTypesMap
      return ticketTypes ? [...ticketTypes.values()] : null
    },
    // Ends with the activity, even if the organiser lets the numbers show.
    get shouldDisplayAttendance(): boolean {
      return Boolean(self.details?.showAttendance) && !self.hasExpired
    },
  }))
  .views((self) => ({
    // Rests on the details: until they are loaded it reads "no-tickets", even where `hasTickets`
    // is true.
    get salesStatus(): SalesStatus {
      return getSalesStatus(self.ticketTypes)
    },
    // The earliest release still ahead: with releases at 10, 12 and 15 o'clock, it is 12 at half
    // past ten.
    get nextReleaseDate(): Date | null {
      const releases = (self.ticketTypes ?? []).map(({ startDate }) => startDate.getTime())
      const next = Math.min(...releases.filter((release) => !hasPassed(release)))
      // `Math.min` of no values is Infinity, which happens when there are no ticket types or all
      // have been released.
      return next === Infinity ? null : new Date(next)
    },
    // Adds up all ticket types: 40 and 50 left make 90. Without ticket types it is 0, which here
    // doesn't mean sold out.
    get availableTicketCount(): number {
      return (self.ticketTypes ?? []).reduce((sum, { availableTicketCount }) => sum + availableTicketCount, 0)
    },
    get priceLabel(): string {
      return getActivityPriceLabel(self.ticketTypes, self.details?.departmentCurrency)
    },
    get associatedMemberships(): MembershipType[] {
      const memberships = (self.ticketTypes ?? []).flatMap((ticketType) => ticketType.associatedMemberships)
      // Several ticket types may name the same membership, and it should count once.
      return uniqueElementsByKey(memberships, "key")
    },
  }))
  .views((self) => ({
    // The badge is worked out from the activity itself, so this has to follow the blocks with the
    // sales status and the ticket numbers.
    get statusBadge(): StatusBadge | null {
      return getStatusBadge(self, self.rootStore.settingsStore.language)
    },
    get connectedMemberships(): MembershipType[] {
      return self.associatedMemberships.filter(({ isActive }) => isActive)
    },
    // Together with `connectedMemberships` this makes up all associated ones. A membership moves
    // from one to the other as soon as its `isActive` changes.
    get unconnectedMemberships(): MembershipType[] {
      return self.associatedMemberships.filter(({ isActive }) => !isActive)
    },
  }))
  .views((self) => ({
    /** Cards then take their taller form. */
    get hasExtraInfo(): boolean {
      // An empty list of ticket types is enough, as only null counts as none.
      return self.ticketTypes !== null || self.statusBadge !== null
    },
    get associatedMembershipCount(): number {
      return self.associatedMemberships.length
    },
    get connectedMembershipCount(): number {
      return self.connectedMemberships.length
    },
    get unconnectedMembershipCount(): number {
      return self.unconnectedMemberships.length
    },
    get hasAssociatedMemberships(): boolean {
      return self.associatedMemberships.length > 0
    },
    get hasUnconnectedMemberships(): boolean {
      return self.unconnectedMemberships.length > 0
    },
  }))
  .views((self) => {
    // A function and not a value: read inside the views, it makes them follow the ticket store.
    const tickets = (): Ticket[] => self.rootStore.ticketStore.ticketsByActivityKey(self.key)
    return {
      get accountHasTickets(): boolean {
        return tickets().length > 0
      },
      /** The ticket that the user has just given away by e-mail. */
      get ticketInTransfer(): Ticket | null {
        return tickets().find((ticket) => ticket.transferTicketByEmailStatus === "done") ?? null
      },
      get boosterAd(): CompanyAd | null {
        // A computed view keeps its pick while something observes it and draws again when the list
        // of ads changes. Read outside of any observer, it may give another ad each time.
        return getRandomItem(self.rootStore.companyAdStore.ticketCompanyAdList) ?? null
      },
    }
  })
  .views((self) => ({
    get hasPosts(): boolean {
      return self.posts.size > 0
    },
    /** What a new post is about. */
    get postTarget() {
      // A node can belong to only one place in the tree, so the target gets plain data instead of
      // the live image.
      const image = getSnapshot(self.coverImage)
      return { key: self.key, type: "activity" as const, name: self.title, image }
    },
    get postTargetDto() {
      return { type: "activity" as const, activity: { activityKey: self.key, title: self.title } }
    },
    /** What the server will say of a post that the user has just written. */
    get mockPostDto(): Omit<PostDto, "postKey" | "createdAt" | "message"> {
      // Covers what the answer to a new post leaves out; `createPost` adds the key, the text and
      // the time. Without an account the actor has no user and the post isn't subscribed to.
      const { account } = self
      return {
        actor: account?.postActorDto ?? { type: "user", user: null },
        postCommentCount: 0,
        isSubscribed: account?.enableAutoSubscribeToPost ?? false,
        target: { type: "activity", activity: { activityKey: self.key, title: self.title } },
        files: null,
        firstPostComment: null,
        reactions: NO_REACTIONS,
      }
    },
    // Dates go out as milliseconds. The same data accompanies the records of saving and of
    // posting.
    get loggerMeta() {
      return {
        activity_end_Date: self.endDate.getTime(),
        activity_has_tickets: self.hasTickets,
        activity_is_saved: self.isSaved,
        activity_key: self.key,
        activity_start_date: self.startDate.getTime(),
        activity_title: self.title,
      }
    },
    /** The event as the device's calendar takes it, with a reminder an hour before. */
    get saveToCalendarDetails() {
      // The place is missing until the details are loaded, as only they have a location.
      return {
        title: self.title,
        notes: self.title,
        description: self.description,
        startDate: self.startDate.toISOString(),
        endDate: self.endDate.toISOString(),
        location: self.details?.location.label,
        alarms: [{ relativeOffset: -60 }],
      }
    },
  }))
  .extend(
    withRecords((self) => ({
      target: "actv",
      entities: { rootDepartmentKeys: self.hosts.map(({ key }) => key), activityKey: self.key },
      metadata: self.loggerMeta,
    })),
  )
  .actions((self) => ({
    // Changes the field and sends nothing. It stands in an earlier block because `createToggle`
    // below takes it from `self`.
    toggleLocalSave() {
      self.isSaved = !self.isSaved
    },
    setIsCalendarItem(isCalendarItem: boolean) {
      self.isCalendarItem = isCalendarItem
    },
  }))
  .actions((self) => {
    // Shared by two actions: `toggleSaveActivity` sends through it, and `setSelf` asks it which
    // saved state to keep when a record comes in.
    const saveToggle = createToggle(() => self.isSaved, self.toggleLocalSave)
    // Made once for each activity and not for each call, so that it outlasts a failed try and can
    // be asked again with the same message.
    const sendPostOnce = createSingleSender<Awaited<ReturnType<ReturnType<typeof createPost>>>>()
    return {
      /** Takes over a newer record. What it leaves out stays. */
      setSelf(snapshot: ActivitySnapshot) {
        const held = getSnapshot(self)
        // While the question store is ahead of the server's record, its own state stays in place
        // of the incoming one. Otherwise this is false or undefined, and spreading that adds
        // nothing.
        const questions = self.details?.questionStore.isAhead() && {
          questionStore: held.details?.questionStore,
        }
        // Applying a snapshot replaces the whole activity, so whatever should stay has to be put
        // in again. The cover image and the details fall back to the held ones when missing. The
        // feed and calendar marks are only added here: an activity from the feed that comes again
        // with the calendar has both, and `setIsCalendarItem` can take the latter off. Posts are
        // the held ones, whatever the record says.
        applyCheckedSnapshot(self, {
          ...snapshot,
          coverImage: snapshot.coverImage ?? held.coverImage,
          details: snapshot.details ? { ...snapshot.details, ...questions } : held.details,
          isCalendarItem: held.isCalendarItem || snapshot.isCalendarItem,
          isFeedItem: held.isFeedItem || snapshot.isFeedItem,
          isSaved: saveToggle.keep(snapshot.isSaved),
          posts: held.posts,
        })
      },
      /** Shows at once. */
      toggleSaveActivity: asyncAction(self, function* (): Flow {
        self.toggleLocalSave()
        // Read after the flip, so it is the state the user wants. Kept in a constant because
        // another tap may change the field while the request is out.
        const { isSaved } = self
        logger.log(isSaved ? "saveActivity" : "unsaveActivity")
        const request = (isSaved ? saveActivity : unsaveActivity)(self.key)
        const isTaken: boolean = yield sendToggles(self, [saveToggle], isSaved, request)
        // The user action is recorded only for a change that went through.
        if (!isTaken) return
        logger.recordUserAction(isSaved ? "save_activity" : "unsave_activity", self.key, self.loggerMeta)
      }),
      /** Tells whether it went well. */
      createPost: asyncAction(self, function* ({ message, fileUploadKeys }: PostForm): Flow<RequestOutcome> {
        const { account, key } = self
        // Ends before anything is sent, as a post needs an actor.
        if (!account) return "error"

        const isSent = isOwnText(message, account.uid)
        // The posts known before sending. The search below passes over them, so an older post of
        // the user with the same words isn't taken for the new one.
        const held = new Set(self.posts.keys())
        // Hands over the request together with a way to find its result on the server: a post
        // about this activity, not known before, with this text and by this user. An empty list of
        // files goes out as null.
        const request = sendPostOnce(
          message,
          createPost({
            actor: account.basicActorDto,
            fileUploadKeys: fileUploadKeys.length > 0 ? fileUploadKeys : null,
            message,
            target: { type: "activity", key },
          }),
          findPost(key, (post) => !held.has(post.key) && isSent(post)),
        )
        return yield* runRequest(self, "createPost", asOpenChange(request), ({ postKey, files }) => {
          const { fileStore, postStore } = self.rootStore
          // The answer has only the key and the files. The rest is put together from the expected
          // values, the text and the present time.
          const post = postMapper({ ...self.mockPostDto, postKey, message, createdAt: Date.now() })
          // A list may have brought it already, with what others have done with it since.
          const held = postStore.postByKey(postKey)
          // The files go into their store first, as the post refers to them by key.
          fileStore.addFiles(files)
          // For a post already held, only the subscription is taken from the new record; its
          // comments, reactions and files stay as they are.
          self.addPosts([
            held
              ? { ...getSnapshot(held), subscribed: post.subscribed }
              : { ...post, files: files.map(({ fileKey }) => fileKey) },
          ])
          // Records the length of the message, not its text.
          const metadata = { ...self.loggerMeta, message_length: message.length }
          logger.recordUserAction("create_post", postKey, metadata)
        })
      }),
      share: asyncAction(self, function* (): Flow {
        const { key, title, description, coverImage } = self
        logger.log(`shareActivity with key ${key}`)
        // Both making the link and opening the share sheet can fail. The error is logged and the
        // action ends normally, so callers don't learn of it.
        try {
          const socialMeta = {
            title,
            descriptionText: description.slice(0, PREVIEW_LENGTH),
            imageUrl: coverImage.url.lg,
          }
          const link: string = yield createDynamicLink({ page: "activityContainer", key, socialMeta })
          yield openShareSheet(`Check out this event in Kivo: ${link}`)
          // Reached only when the share sheet has closed without an error.
          void logger.analytics.logShareActivtiy(key)
        } catch (error) {
          logger.error(error, `Error while sharing event ${key}`)
        }
      }),
    }
  })

export interface Activity extends Instance<typeof ActivityModel> {}
type ActivityDetails = NonNullable<Activity["details"]>
export type FullActivity = Activity & { details: ActivityDetails }
/**
 * Promises that there is a map of ticket types, not that it has any entries.
 */
export type ActivityWithTickets = FullActivity & {
  details: { ticketTypesMap: NonNullable<ActivityDetails["ticketTypesMap"]> }
}
type ActivityWithCohosts = Activity & { slimCohosts: NonNullable<Activity["slimCohosts"]> }

export const isActivity = modelAsserter(ActivityModel)

/**
 * The details are undefined until the full record has been loaded, so a record from a list doesn't
 * pass.
 */
export const isFullActivity = (value: unknown): value is FullActivity =>
  isActivity(value) && Boolean(value.details)

/**
 * The check for details has to come first, as reading the map without them would throw. A sale
 * with no ticket types passes: its map is empty, not null.
 */
export const isActivityWithTickets = (value: unknown): value is ActivityWithTickets =>
  isFullActivity(value) && value.details.ticketTypesMap !== null

/**
 * An empty list of cohosts passes too, unlike with `hasCohosts`, which asks for at least one.
 */
export const isActivityWithCohosts = (value: unknown): value is ActivityWithCohosts =>
  isActivity(value) && Boolean(value.slimCohosts)
