/*
 * Limits a member's status to one of three values.
 */
import { types } from "mobx-state-tree"

export const MemberStatusModel = types.enumeration("MemberStatus", ["active", "expired", "pending"])
