/*
 * Creates a membership store with one membership type for each state that a student can be in,
 * from active to not yet applied for. The states come from two fields: memberDetails for somebody
 * who is or was a member, and application for one who has applied or been invited. Dates are
 * counted from the moment of loading, so the states don't age. One last type requires two of the
 * others by their keys.
 */
import { types } from "mobx-state-tree"
import { DepartmentStoreModel, MembershipStoreModel } from "@/models/ModelsIndex"
import type { MembershipTypeSnapshot } from "@/models/membership/MembershipTypeModel"
import { Time } from "@/utils/Time"
import { sampleImages } from "./images"

const { membershipStore } = types
  .model({ membershipStore: MembershipStoreModel, departmentStore: DepartmentStoreModel })
  .create({ membershipStore: {}, departmentStore: {} })

/**
 * Wraps around after the last picture, so index 5 gives the first one again. The result is a plain
 * copy, because one live node can't belong to several membership types.
 */
const snapshotOf = (index: number) => {
  const { blurHash, url } = sampleImages[index % sampleImages.length]!
  return { blurHash, url: { ...url } }
}

const member = { fullName: "Ada Lind", membershipNumber: "004711" }
/**
 * Negative days lie in the past: inDays(-9) is what dates the expired membership.
 */
const inDays = (days: number) => Date.now() + days * Time.DAY
/**
 * The constant type keeps status and type as literals, which the snapshots ask for. Entries spread
 * this object and replace what differs.
 */
const application = { key: "application", status: "pending_review", type: "application" } as const

/** Adds a membership type to a store of the gallery's own. */
const add = (key: string, name: string, changes: Partial<MembershipTypeSnapshot>) => {
  // The number of types already added picks the pictures, so neighbours look different. The fifth
  // has index 4: its logo is the last picture and its background wraps around to the first.
  const index = membershipStore.membershipTypes.size
  membershipStore.addMembershipType({
    key,
    name,
    backgroundImage: snapshotOf(index + 1),
    logo: snapshotOf(index),
    createdAt: 0,
    source: "kivo",
    application: null,
    memberDetails: null,
    slimDepartment: { key: "choir", name: "Fyris akademiska kör", logo: null },
    ...changes,
  })
  // The key was added just above, so the lookup finds it. Callers get the node in the store and
  // not the snapshot.
  return membershipStore.membershipTypeByKey(key)!
}

export const memberships = {
  active: add("active", "Singer in the choir", {
    memberDetails: { ...member, status: "active", timestamp: inDays(90) },
  }),
  "expires soon": add("soon", "The union for students of engineering, architecture and all of the arts", {
    memberDetails: { ...member, status: "active", timestamp: inDays(9) },
  }),
  "for life": add("life", "Friends of the spex", {
    memberDetails: { ...member, isLifetime: true, status: "active", timestamp: null },
    source: "memlist",
  }),
  expired: add("expired", "Datasektionen", {
    memberDetails: { ...member, membershipNumber: null, status: "expired", timestamp: inDays(-9) },
  }),
  pending: add("pending", "Robot builder", {
    memberDetails: { ...member, status: "pending", timestamp: inDays(9) },
  }),
  "applied for": add("applied", "Robot builder", { application }),
  invited: add("invited", "Formula Fyris team", {
    application: { ...application, key: "invitation", type: "invitation" },
  }),
  "action needed": add("action", "Crew at Kajplats", {
    application: { ...application, key: "other", status: "needs_more_info" },
  }),
  new: add("new", "Teknologkåren", {}),
}

/**
 * Its requirement names the keys given to add, "active" and "new", and not the labels in
 * memberships. The student has the first and lacks the second, so a requirement of "all" is met
 * only in part.
 */
export const requiring = add("requiring", "Board", {
  details: {
    description: "",
    type: "standard",
    periods: null,
    questions: null,
    userPeriods: null,
    _requiredMembershipTypes: { combinationType: "all", membershipTypes: { active: "active", new: "new" } },
  },
})
