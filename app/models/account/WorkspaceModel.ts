/*
 * Tells a user's roles apart by the literal in `type`: a snapshot with "department" can only match
 * the second model. A type outside the four matches none and fails the check, so such entries have
 * to be taken out before a snapshot gets here.
 */
import { types } from "mobx-state-tree"

import { StudentAppWorkspaceModel } from "./StudentAppWorkspaceModel"

const StudentDashboardWorkspaceModel = types.model("StudentDashboardWorkspace", {
  type: types.literal("department"),
  role: types.enumeration("StudentDashboardUserRole", ["admin", "member"]),
  departmentKey: types.string,
  lastUsedAt: types.Date,
})

const CompanyDashboardWorkspaceModel = types.model("CompanyDashboardWorkspace", {
  type: types.literal("company"),
  role: types.enumeration("CompanyDashboardUserRole", ["admin", "member"]),
  companyKey: types.string,
  lastUsedAt: types.Date,
})

const AdminDashboardWorkspaceModel = types.model("AdminDashboardWorkspace", {
  type: types.literal("admin"),
  role: types.enumeration("AdminDashboardUserRole", ["admin"]),
})

/** One of the user's roles. */
export const WorkspaceModel = types.union(
  StudentAppWorkspaceModel,
  StudentDashboardWorkspaceModel,
  CompanyDashboardWorkspaceModel,
  AdminDashboardWorkspaceModel,
)
