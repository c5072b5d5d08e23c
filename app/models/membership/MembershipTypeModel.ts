import { getSnapshot, type Instance, type SnapshotIn, types } from "mobx-state-tree"

import { applyCheckedSnapshot } from "../helpers/applyCheckedSnapshot"
import { openReference } from "../helpers/openReference"
import { withRootStore } from "../helpers/withRootStore"
import { DepartmentModel, type DepartmentSnapshot } from "../department/DepartmentModel"
import { SlimDepartmentModel } from "../department/SlimDepartmentModel"
import { ImageSourceModel } from "../value/ImageSourceModel"
import { MemberStatusModel } from "./MemberStatusModel"
import { MembershipApplicationModel, type MembershipApplicationSnapshot } from "./MembershipApplicationModel"
import type { MembershipPeriod } from "./MembershipPeriodModel"
import { MembershipTypeDetailsModel } from "./MembershipTypeDetailsModel"
import { MembershipTypeSourceModel } from "./MembershipTypeSourceModel"
import { mergeMembershipType } from "./mergeMembershipType"
import type { UserMembershipPeriod } from "./UserMembershipPeriodModel"

const MemberDetailsModel = types.model("MemberDetails", {
  /** As the member register has it. */
  fullName: types.string,
  membershipNumber: types.maybeNull(types.string),
  status: MemberStatusModel,
  /** The end of an active membership (none: for life), or the start of one to come. */
  timestamp: types.maybeNull(types.Date),
})

const MembershipTypeFieldsModel = types.model("MembershipType", {
  key: types.identifier,
  backgroundImage: ImageSourceModel,
  createdAt: types.Date,
  logo: ImageSourceModel,
  name: types.string,
  source: MembershipTypeSourceModel,
  application: types.maybeNull(MembershipApplicationModel),
  /** There if the student is, was or will be a member. */
  memberDetails: types.maybeNull(MemberDetailsModel),
  slimDepartment: SlimDepartmentModel,
  department: openReference(DepartmentModel),
  /** There once the full record has been loaded. */
  details: types.maybe(MembershipTypeDetailsModel),
  isFeedItem: false,
})

export type MembershipTypeSnapshot = SnapshotIn<typeof MembershipTypeFieldsModel>

/** A period without an end outlasts all others. */
const getEnd = ({ validTo }: UserMembershipPeriod) => validTo?.getTime() ?? Number.MAX_SAFE_INTEGER

/** A kind of membership that a department offers, as the signed-in student sees it. */
export const MembershipTypeModel = MembershipTypeFieldsModel.extend(withRootStore)
  .views((self) => ({
    get loggerMeta() {
      return { membership_type_key: self.key, name: self.name, source: self.source }
    },
    get isActive(): boolean {
      return self.memberDetails?.status === "active"
    },
    get isLifetimeMember(): boolean {
      return self.memberDetails?.status === "active" && self.memberDetails.timestamp === null
    },
    get periodList(): MembershipPeriod[] {
      return [...(self.details?.periods?.values() ?? [])]
    },
    get userPeriodList(): UserMembershipPeriod[] {
      return [...(self.details?.userPeriods?.values() ?? [])].sort((a, b) => getEnd(b) - getEnd(a))
    },
    get hasQuestions(): boolean {
      return Boolean(self.details?.questions)
    },
    /** Whether a purchase is an application that the department reviews first. */
    get requiresReview(): boolean | null {
      if (!self.details) return null
      return self.details.type === "needs_approval" && self.application?.status !== "awaiting_completion"
    },
    get requiredMembershipTypes() {
      return self.details?._requiredMembershipTypes ?? null
    },
  }))
  .views((self) => ({
    get showMembershipDetailFooter(): boolean {
      if (!self.details || self.isLifetimeMember) return false
      return self.details.type !== "invite_only" || self.application !== null
    },
    get requiredMembershipCount(): number {
      return self.requiredMembershipTypes?.membershipTypeList.length ?? 0
    },
    get activeRequiredMembershipCount(): number {
      return self.requiredMembershipTypes?.membershipTypeList.filter(({ isActive }) => isActive).length ?? 0
    },
  }))
  .views((self) => ({
    get requiresAdditionalMemberships(): boolean {
      if (!self.requiredMembershipTypes) return false
      return self.requiredMembershipTypes.combinationType === "any"
        ? self.activeRequiredMembershipCount === 0
        : self.activeRequiredMembershipCount < self.requiredMembershipCount
    },
  }))
  .actions((self) => ({
    /** Takes over a newer record. What it leaves out stays. */
    setSelf(snapshot: MembershipTypeSnapshot) {
      const held = getSnapshot(self) as MembershipTypeSnapshot
      applyCheckedSnapshot(self, mergeMembershipType(held, snapshot))
    },
    setApplication(application: MembershipApplicationSnapshot) {
      self.application = MembershipApplicationModel.create(application)
    },
    /** Hands on what the type refers to. */
    setExternalData(department: DepartmentSnapshot, membershipTypes: MembershipTypeSnapshot[]) {
      self.rootStore.departmentStore.addDepartment(department)
      self.rootStore.membershipStore.addMembershipTypes(membershipTypes)
    },
  }))

export interface MembershipType extends Instance<typeof MembershipTypeModel> {}
