import { types } from "mobx-state-tree"

import { shouldRequestAndroidPermission } from "@/platform/push/androidPermission"

import { withSetPropAction } from "../helpers/withSetPropAction"

/** How far push messages are set up. It belongs to the device, not to an account. */
export const MessagingServiceModel = types
  .model("MessagingService", {
    onboardAccountStatus: types.optional(
      types.enumeration("OnboardAccountStatus", ["idle", "pending", "done"]),
      "idle",
    ),
    shouldSetupMessaging: false,
    hasRequestedAndroidPermissionOnEnter: false,
  })
  .extend(withSetPropAction)
  .views((self) => ({
    /** Android has a button of its own for the question; iOS answers for itself once it has asked. */
    get shouldRequestPermissionOnEnter(): boolean {
      return !self.hasRequestedAndroidPermissionOnEnter
    },
  }))
  .actions((self) => ({
    handlePermissionRequestOnEnter() {
      if (shouldRequestAndroidPermission) self.hasRequestedAndroidPermissionOnEnter = true
    },
  }))
