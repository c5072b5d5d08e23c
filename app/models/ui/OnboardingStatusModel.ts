/*
 * Lists the states of an onboarding once, for the runtime check and the TypeScript type alike.
 */
import { types } from "mobx-state-tree"

export const OnboardingStatusModel = types.enumeration("OnboardingStatus", [
  "prohibitPrompt",
  "promptPending",
  "prompting",
  "postponed",
  "active",
  "unmounting",
  "discarded",
])

export type OnboardingStatus = typeof OnboardingStatusModel.Type
