/*
 * Defines the four states of availability, checked at runtime and as a type.
 */
import { types } from "mobx-state-tree"

export const AvailabilityStatusModel = types.enumeration("AvailabilityStatus", [
  "expired",
  "pending",
  "selling",
  "sold-out",
])

export type AvailabilityStatus = typeof AvailabilityStatusModel.Type
