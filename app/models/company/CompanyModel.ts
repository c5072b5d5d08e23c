/*
 * Holds one company and what the user can do with it: follow, connect, disconnect and share. A
 * press on follow or connect changes the model first and tells the server afterwards, so the
 * screen never waits for a reply. The local toggle and choice objects set what shows beside what
 * has been sent, and `sendToggles` carries each request. Newer records come in through `setSelf`,
 * which must not let an old reply undo a press that is still under way. Following also moves the
 * follow count in the company store, so the flag and the count have to change together.
 */
import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { connectCompanies } from "@/services/api/company/connectCompanies"
import { disconnectCompanies } from "@/services/api/company/disconnectCompanies"
import { followCompanies } from "@/services/api/company/followCompanies"
import { unfollowCompanies } from "@/services/api/company/unfollowCompanies"
import { logger, type RecordContextValue, type RecordParams } from "@/utils/logger/LoggerIndex"
import { createDynamicLink } from "@/utils/navigation/links/createDynamicLink"

import { EmployeeCountModel } from "../career-filter/EmployeeCountModel"
import { IndustryModel } from "../career-filter/IndustryModel"
import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createChoice } from "../helpers/createChoice"
import { createToggle } from "../helpers/createToggle"
import { modelAsserter } from "../helpers/modelAsserter"
import { openReference } from "../helpers/openReference"
import { resetStatus } from "../helpers/resetStatus"
import { sendToggles } from "../helpers/sendToggles"
import { shareLink } from "../helpers/shareLink"
import { status } from "../helpers/status"
import { withAccount } from "../helpers/withAccount"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRecords } from "../helpers/withRecords"
import { withRootStore } from "../helpers/withRootStore"
import { ContactDetailsModel } from "../value/ContactDetailsModel"
import { ImageSourceModel } from "../value/ImageSourceModel"
import {
  type CompanyProfile,
  CompanyProfileModel,
  type FullCompanyProfile,
  isFullCompanyProfile,
} from "./CompanyProfileModel"
import { getCompanyLoggerMetadata } from "./getCompanyLoggerMetadata"
import { mergeCompany } from "./mergeCompany"

const CompanyFieldsModel = types.model("Company", {
  key: types.identifier,
  logo: ImageSourceModel,
  name: types.string,
  industry: openReference(IndustryModel),
  employeeCount: EmployeeCountModel,
  /** The user follows the company. */
  following: types.boolean,
  /** The company has paid for a place at the top of the career feed. */
  isPromoted: types.boolean,
  /** The user shares their profile with the company. */
  isConnected: types.boolean,
  profile: types.maybeNull(CompanyProfileModel),
  /** There once the full record has been loaded. */
  details: types.maybe(
    types.model("CompanyDetails", {
      contactDetails: types.maybeNull(ContactDetailsModel),
      tags: types.maybeNull(types.array(types.string)),
    }),
  ),
  /** The place in the career feed, from 1. Companies that aren't in it have 0. */
  feedIndex: 0,
})

/** Whether the user is connected, or the company's QR code that did it: the server is to hear of each code. */
type Connection = boolean | string

/**
 * Derived from the fields alone, so that the actions below can name it without the type of
 * `CompanyModel` depending on itself.
 */
export type CompanySnapshot = SnapshotIn<typeof CompanyFieldsModel>

/**
 * The order of the blocks matters, since each sees on `self` only what the blocks before it have
 * added. `withRecords` needs the two views above it, and the toggles need `toggleLocalFollowing`
 * and `setConnection`.
 */
export const CompanyModel = CompanyFieldsModel.volatile(status("connect"))
  .volatile(status("disconnect"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withAccount)
  .views((self) => ({
    get loggermeta() {
      return getCompanyLoggerMetadata(getSnapshot<CompanySnapshot>(self))
    },
    get defaultMainRecordTarget() {
      return self.profile ? "comp_prf" : "comp"
    },
  }))
  .extend(
    withRecords((self) => ({
      target: self.defaultMainRecordTarget,
      entities: { rootCompanyKeys: [self.key], companyProfileKey: self.profile?.key },
      metadata: self.loggermeta,
    })),
  )
  .actions((self) => ({
    // Sends nothing. The count moves with the flag, so a second call undoes the first: from 10,
    // following gives 11 and unfollowing gives 10 again.
    toggleLocalFollowing(): void {
      self.following = !self.following
      self.rootStore.companyStore.updateFollowCount(self.following ? 1 : -1)
    },
    // A QR code is a string and so counts as connected; only `false` ends the connection.
    setConnection(connection: Connection) {
      self.isConnected = connection !== false
    },
    // A promoted place means something only within the feed, so both are cleared together.
    leaveFeed() {
      self.feedIndex = 0
      self.isPromoted = false
    },
  }))
  .actions((self) => {
    // This and the variables below live in the closure: one set for each company, outside the tree
    // and so absent from snapshots.
    const followToggle = createToggle(() => self.following, self.toggleLocalFollowing)
    // Not a toggle: a scanned code also connects a student who is connected already.
    let wasConnected = self.isConnected
    // Gets what shows, what showed before the latest press, and the way to change it. The second
    // is a function because `changeConnection` sets `wasConnected` anew at each press.
    const choice = createChoice<Connection>(
      () => self.isConnected,
      () => wasConnected,
      self.setConnection,
    )
    // Counts connects and disconnects together, so that a finished request can tell whether
    // another press has come since.
    let latestConnectionPress = 0

    // Expects the flag to have been flipped already, as `toggleFollowing` does. Calling the result
    // on its own changes nothing on screen beforehand.
    const sendFollowing = (isFollowing: boolean) =>
      asyncAction(self, function* (record: RecordParams): Flow {
        // Not awaited, so the request doesn't have to wait for the record.
        void self.record({ ...record, action: isFollowing ? "tgln" : "tglf" })
        const request = isFollowing ? followCompanies([self.key]) : unfollowCompanies([self.key])
        yield sendToggles(self, [followToggle], isFollowing, request)
      })

    /** Shows at once. Only the latest press has a status: it replaces those before. */
    function* changeConnection(
      connection: Connection,
      request: Parameters<typeof sendToggles>[3],
      record: RecordParams,
    ): Flow {
      const press = ++latestConnectionPress
      const isConnected = connection !== false
      // Starting one direction sets the other to idle, so the two are never pending at once.
      self.connectStatus = isConnected ? "pending" : "idle"
      self.disconnectStatus = isConnected ? "idle" : "pending"
      // Must be read before the next line overwrites the flag. At a second scan it is already
      // true, so a refusal leaves the student connected.
      wasConnected = self.isConnected
      self.isConnected = isConnected
      void self.record({ ...record, action: isConnected ? "tgln" : "tglf" })

      // Passes the connection itself, which may be a code, and not just `isConnected`. A code
      // scanned after a plain connect is thereby a choice of its own and still reaches the server.
      const isTaken: boolean = yield sendToggles(self, [choice], connection, request)
      // If connect is press 1 and disconnect press 2, the reply to press 1 finds 2 here and leaves
      // the statuses to the later press.
      if (press !== latestConnectionPress) return
      self[isConnected ? "connectStatus" : "disconnectStatus"] = isTaken ? "done" : "error"
    }

    return {
      /** Takes over a newer record. What it leaves out stays. */
      setSelf(snapshot: CompanySnapshot) {
        // The two fields after the spread override the merged ones, so they must stay last. While
        // the choice is ahead of the server, the record's `isConnected` may be older than the
        // press, and what shows is kept.
        applyCheckedSnapshot(self, {
          ...mergeCompany(getSnapshot<CompanySnapshot>(self), snapshot),
          following: followToggle.keep(snapshot.following),
          isConnected: choice.isAhead() ? self.isConnected : snapshot.isConnected,
        })
      },
      /** Tell the server what already shows. */
      follow: sendFollowing(true),
      unfollow: sendFollowing(false),
      /** Shares the user's profile with the company, which may have asked for it with a QR code. */
      connect: asyncAction(self, (record: RecordParams, companyQrKey: string | null = null) =>
        changeConnection(companyQrKey ?? true, connectCompanies([{ companyKey: self.key, companyQrKey }]), {
          ...record,
          ...(companyQrKey && { target: "comp_qr" }),
          entities: { ...(companyQrKey && { companyQrKey }), ...record.entities },
          metadata: { auto_confirm_enabled: self.account?.enableAutoConfirmConnectCompany },
        }),
      ),
      disconnect: asyncAction(self, (record: RecordParams) =>
        changeConnection(false, disconnectCompanies([self.key]), record),
      ),
      resetConnectStatus: () => resetStatus(self, "connect"),
      resetDisconnectStatus: () => resetStatus(self, "disconnect"),
      share: asyncAction(self, (context: RecordContextValue) => {
        const { key, name, logo, profile } = self
        logger.log(`shareCompany with key ${key}`)
        const socialMeta = { title: name, descriptionText: profile?.oneliner, imageUrl: logo.url.lg }
        return shareLink(self, {
          type: "company",
          name,
          // Passed as a function, so that no link is created before `shareLink` asks for one.
          createLink: () => createDynamicLink({ page: "company", key, socialMeta }),
          logShare: logger.analytics.logShareCompany,
          context,
        })
      }),
    }
  })
  .actions((self) => ({
    /** Shows at once. */
    toggleFollowing(record: RecordParams): Promise<void> {
      logger.log("toggleFollowing")
      // Comes before the choice of request, which reads the new state: from not following, the
      // flip gives true and `follow` is sent.
      self.toggleLocalFollowing()
      return self.following ? self.follow(record) : self.unfollow(record)
    },
  }))

export interface Company extends Instance<typeof CompanyModel> {}
export type CompanyWithProfile = Company & { profile: CompanyProfile }
/**
 * Full refers to the profile's details. The company's own `details` isn't looked at, neither here
 * nor in `isFullCompany`.
 */
export type FullCompany = Company & { profile: FullCompanyProfile }

export const isCompany = modelAsserter(CompanyModel)

/**
 * Tells how things stand at the moment of the call. The model is live, so its profile may change
 * afterwards.
 */
export const isCompanyWithProfile = (value: unknown): value is CompanyWithProfile =>
  isCompany(value) && value.profile !== null

export const isFullCompany = (value: unknown): value is FullCompany =>
  isCompany(value) && isFullCompanyProfile(value.profile)
