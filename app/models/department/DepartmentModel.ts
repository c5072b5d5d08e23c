/*
 * Keeps a department as an observable record that loads its followers and posts in pages. Each
 * block of the model uses only what earlier blocks have put on `self`, so their order matters.
 * Server records come in through `setSelf`, which lays them over what is held. A press on follow
 * changes `following` and the store's count at once and is sent afterwards, so a shared toggle
 * decides what a record may still say about `following`.
 */
import { when } from "mobx"
import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { openShareSheet } from "@/platform/share/openShareSheet"
import { getDepartmentFollowers } from "@/services/api/department/getDepartmentFollowers"
import { getPostsByDepartment } from "@/services/api/post/getPostsByDepartment"
import type { PartialUser } from "@/services/api/user/partialUserMapper"
import { definedFields } from "@/utils/definedFields"
import { getWatermark } from "@/utils/getWatermark"
import { logger } from "@/utils/logger/LoggerIndex"
import { createDynamicLink } from "@/utils/navigation/links/createDynamicLink"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { asyncAction, type Flow } from "../helpers/asyncAction"
import { createToggle, type Toggle } from "../helpers/createToggle"
import { modelAsserter } from "../helpers/modelAsserter"
import { runRequest } from "../helpers/runRequest"
import { type PageOutcome, status } from "../helpers/status"
import { withEnvironment } from "../helpers/withEnvironment"
import { withRecords } from "../helpers/withRecords"
import { withRootNode } from "../helpers/withRootNode"
import { withRootStore } from "../helpers/withRootStore"
import { ImageSourceModel } from "../value/ImageSourceModel"
import type { Post } from "../post/PostModel"
import { PostReferencesModel, withPosts } from "../post/withPosts"
import type { ZyrNode } from "../zyr-node/ZyrNodeModel"
import { ZyrNodeTypeModel } from "../zyr-node/ZyrNodeTypeModel"
import { DepartmentDetailsModel } from "./DepartmentDetailsModel"
import { sendFollowing } from "./sendFollowing"

const FOLLOWER_PAGE_SIZE = 100

const DepartmentFieldsModel = types.model("Department", {
  key: types.identifier,
  /** There once the full record has been loaded. */
  details: types.maybe(DepartmentDetailsModel),
  followerCount: types.number,
  /** The followers loaded so far. */
  followerUserKeys: types.array(types.string),
  /** The user follows the department. */
  following: types.boolean,
  logo: types.maybeNull(ImageSourceModel),
  name: types.string,
  posts: PostReferencesModel,
  zyrNodeKey: "",
  zyrNodeName: "",
  zyrNodeType: types.optional(ZyrNodeTypeModel, "section"),
  /** There may be another page of followers. */
  shouldQueryGetFollowers: true,
})

/**
 * Drawn from the fields alone because `setSelf` takes one: derived from `DepartmentModel`, the
 * type would depend on itself.
 */
export type DepartmentSnapshot = SnapshotIn<typeof DepartmentFieldsModel>

/** A student organisation. */
export const DepartmentModel = DepartmentFieldsModel.volatile(status("getFollowers"))
  .volatile(status("getPosts"))
  .volatile(status("getLatestPost"))
  .extend(withEnvironment)
  .extend(withRootStore)
  .extend(withRootNode)
  .extend(withPosts((departmentKey, page) => getPostsByDepartment({ departmentKey, ...page })))
  .views((self) => ({
    get loggerMeta() {
      return {
        department_is_followed: self.following,
        department_key: self.key,
        department_name: self.name,
        department_org_node_key: self.zyrNodeKey,
        department_org_node_name: self.zyrNodeName,
        department_org_node_type: self.zyrNodeType,
      }
    },
    get defaultMainRecordTarget() {
      return "dpmt"
    },
    get avatarFallback() {
      return { text: self.name, watermark: getWatermark(self.key) }
    },
    /** The node that the department belongs to, when the tree holds it. */
    get zyrNode(): ZyrNode | null {
      return self.rootNode.descendantByKey(self.zyrNodeKey)
    },
    get latestPost(): Post | undefined {
      return self.postsByCreatedAt[0]
    },
    get getFollowerUserKeys(): readonly string[] {
      return self.followerUserKeys
    },
  }))
  .extend(
    withRecords((self) => ({
      target: self.defaultMainRecordTarget,
      entities: { rootDepartmentKeys: [self.key] },
      metadata: self.loggerMeta,
    })),
  )
  .actions((self) => ({
    // Flips the flag and moves the store's follow count by one in the same direction, so that they
    // change together: with 4 followed, a press gives 5 and a second press 4 again. The
    // department's own `followerCount` is left alone.
    toggleLocalFollwing(): void {
      self.following = !self.following
      self.rootStore.departmentStore.updateFollowCount(self.following ? 1 : -1)
    },
  }))
  .extend((self) => {
    // Made once for each department, and shared by the view and `setSelf`. The action is read from
    // `self` right here, so the block that defines it has to come first.
    const followToggle = createToggle(() => self.following, self.toggleLocalFollwing)
    return {
      views: {
        get followToggle(): Toggle {
          return followToggle
        },
      },
      actions: {
        /** Takes over a newer record. What it leaves out stays. */
        setSelf(snapshot: DepartmentSnapshot) {
          const held = getSnapshot(self)
          // The default steps in only for undefined. An empty key in the record counts as given
          // and replaces the held one.
          const { details, zyrNodeKey = held.zyrNodeKey } = snapshot
          // Null tells that there is none.
          const hasCover = details?.coverImage !== undefined
          // The held name and type describe the held node only. If Arts is held for `arts`, a
          // record for `arts` without a name keeps it. One for `law` without a name gets
          // undefined, and the field falls back to its empty default.
          const knownPlace = zyrNodeKey === held.zyrNodeKey ? held : undefined
          // Order counts in this object: the record's fields lie over the held ones, and those
          // listed after them win over both. `following` goes through the toggle, since a record
          // read around a press may still tell the state before it.
          applyCheckedSnapshot(self, {
            ...held,
            ...definedFields(snapshot),
            zyrNodeKey,
            zyrNodeName: snapshot.zyrNodeName ?? knownPlace?.zyrNodeName,
            zyrNodeType: snapshot.zyrNodeType ?? knownPlace?.zyrNodeType,
            details: details
              ? { ...details, coverImage: hasCover ? details.coverImage : held.details?.coverImage }
              : held.details,
            following: followToggle.keep(snapshot.following),
          })
        },
      },
    }
  })
  .actions((self) => ({
    addFollowers(users: PartialUser[]): void {
      // Users go into their store before their keys are listed here, so that a listed key can be
      // looked up.
      self.rootStore.userStore.addUsers(users)
      const keys = users.map(({ key }) => key)
      // A follower who is already listed keeps the earlier place. A page that brings nobody new
      // therefore leaves the last key as it was, which `getFollowers` relies on to see that it is
      // stuck.
      self.followerUserKeys.push(...keys.filter((key) => !self.followerUserKeys.includes(key)))
    },
  }))
  .actions((self) => ({
    /** Shows at once. */
    toggleFollowing: asyncAction(self, function* (): Flow {
      logger.log("toggleFollowing")
      // Comes before the rest because the action's name, the metadata and the value sent are all
      // read from the new state.
      self.toggleLocalFollwing()
      const action = self.following ? "follow_department" : "unfollow_department"
      logger.recordUserAction(action, self.key, self.loggerMeta)
      yield sendFollowing(self, [self], self.following)
    }),
    /** Loads the next page of followers, or the first one again. */
    getFollowers: asyncAction(self, function* (refresh: boolean = false): Flow<PageOutcome> {
      // A refresh gets past the check for a further page, but is dropped like any other call while
      // a request is under way.
      if (self.getFollowersStatus === "pending" || (!refresh && !self.shouldQueryGetFollowers))
        return undefined

      const cursor = refresh ? undefined : self.followerUserKeys.at(-1)
      const request = getDepartmentFollowers({ departmentKey: self.key, cursor, limit: FOLLOWER_PAGE_SIZE })
      return yield* runRequest(self, "getFollowers", request, ({ users, receivedCount }) => {
        // Cleared only when the reply is there, so a refresh that fails leaves the held followers
        // in place.
        if (refresh) self.followerUserKeys.clear()
        self.addFollowers(users)
        // The next page would be this one again if none of its followers can be read.
        const isStuck = self.followerUserKeys.at(-1) === cursor
        // Counts what was received, not what could be read: 100 entries with one readable follower
        // still make a full page, and the cursor moves on. With 100 unreadable ones the last key
        // stays the cursor, and paging ends.
        self.shouldQueryGetFollowers = receivedCount === FOLLOWER_PAGE_SIZE && !isStuck
      })
    }),
    getLatestPost: asyncAction(self, function* (): Flow {
      if (self.getLatestPostStatus === "pending" || self.getPostsStatus === "pending") return

      const request = getPostsByDepartment({ departmentKey: self.key, limit: 1 })
      // Stays false unless a reply shows a gap, so a failed look never starts the refresh below.
      let mayHaveGap = false
      yield* runRequest(self, "getLatestPost", request, (list) => {
        // If posts are held and the newest isn't among them, others may lie in between. With none
        // held there is nothing to be apart from.
        mayHaveGap = self.posts.size > 0 && list.posts.some(({ key }) => !self.posts.has(key))
        // On its own it would hide the gap from the next look, should the posts between fail to load.
        if (!mayHaveGap) self.takePosts(list)
      })
      // Paging only goes back from the oldest post: it would never come to those between. While it loads a page,
      // it drops a refresh.
      while (mayHaveGap && !(yield self.getPosts(true))) yield when(() => self.getPostsStatus !== "pending")
    }),
    share: asyncAction(self, function* (): Flow {
      const { key, name, details, logo } = self
      logger.log(`shareDepartment with key ${key}`)
      try {
        const image = logo ?? details?.coverImage
        const socialMeta = {
          title: name,
          descriptionText: details?.about ?? undefined,
          imageUrl: image?.url.lg,
        }
        const link: string = yield createDynamicLink({ page: "department", key, socialMeta })
        yield openShareSheet(`Check out ${name} in Kivo: ${link}`)
        // Reached only after both the link and the share sheet have succeeded. It isn't awaited,
        // so a rejection here doesn't end up in the catch below.
        void logger.analytics.logShareDepartment(key)
      } catch (error) {
        logger.error(error, `Error while sharing department ${key}`)
      }
    }),
  }))

export interface Department extends Instance<typeof DepartmentModel> {}

export const isDepartment = modelAsserter(DepartmentModel)
