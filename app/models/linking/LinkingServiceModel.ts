/*
 * Keeps the path of the link that opened the app and passes it on to the launch code. A path for
 * signed-out screens is ignored; for others, waiting onboarding prompts are postponed before the
 * path is stored, where it stays until it is reset.
 */
import { types } from "mobx-state-tree"

import { launch } from "@/platform/links/launch"

import { withRootStore } from "../helpers/withRootStore"
import { isUnauthenticatedRoute } from "./isUnauthenticatedRoute"

/** Holds the link that opened the app until the signed-in tabs can open it. */
export const LinkingServiceModel = types
  .model("LinkingService", {
    initialLinkPath: types.maybe(types.string),
    isFirstSession: true,
  })
  .extend(withRootStore)
  .actions((self) => ({
    setInitialLinkPath(path: string): void {
      // Returns before anything changes, so a path held earlier and the prompts stay as they were.
      if (isUnauthenticatedRoute(path)) return

      const { uiStore } = self.rootStore
      // Just a waiting prompt is postponed; an onboarding that is "active" keeps its status.
      if (uiStore.appOnboardingStatus === "prompting") uiStore.setProp("appOnboardingStatus", "postponed")
      if (uiStore.careerOnboardingStatus === "prompting")
        uiStore.setProp("careerOnboardingStatus", "postponed")
      self.initialLinkPath = path
      launch.hold(path)
    },
    resetInitialLinkPath() {
      self.initialLinkPath = undefined
    },
    deactivateIsFirstSession() {
      self.isFirstSession = false
    },
  }))
