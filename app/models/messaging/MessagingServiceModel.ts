import { types } from "mobx-state-tree"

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
