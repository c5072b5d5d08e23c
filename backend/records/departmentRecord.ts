/*
 * Builds department records in three sizes, each spreading the one before: slim for identity,
 * partial with followers and the user's own follow flag, full with the stored fields too.
 */
import type { DepartmentDto } from "../../app/services/api/department/departmentMapper"
import type { PartialDepartmentDto } from "../../app/services/api/department/partialDepartmentMapper"
import type { State } from "../createState"
import type { Department } from "../data/departments"
import { keysOf } from "../data/follows"

export const slimDepartment = ({ departmentKey, name, logo }: Department) => ({ departmentKey, name, logo })

export const partialDepartment = (state: State, userKey: string, department: Department) =>
  ({
    ...slimDepartment(department),
    followerCount: department.followerCount,
    isFollowing: keysOf(state.follows, userKey).has(department.departmentKey),
    orgNode: department.orgNode,
  }) satisfies PartialDepartmentDto

/**
 * The partial record is spread last, so its isFollowing, worked out for this user, wins over a
 * stored field of the same name.
 */
export const fullDepartment = (state: State, userKey: string, department: Department) =>
  ({
    ...department,
    ...partialDepartment(state, userKey, department),
  }) satisfies DepartmentDto
