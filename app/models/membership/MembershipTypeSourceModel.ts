/*
 * Accepts just the sources that the API's own list names.
 */
import { types } from "mobx-state-tree"

import { MEMBERSHIP_TYPE_SOURCES } from "@/services/api/membership/membershipTypeSources"

export const MembershipTypeSourceModel = types.enumeration("MembershipTypeSource", [
  ...MEMBERSHIP_TYPE_SOURCES,
])
