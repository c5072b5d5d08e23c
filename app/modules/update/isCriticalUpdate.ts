import { type UpdateManifest, criticalIndexOf } from "@/platform/updates/criticalIndexOf"

/** Critical updates interrupt the user; any other runs at the next start. */
export const isCriticalUpdate = (available?: UpdateManifest, running?: UpdateManifest) =>
  criticalIndexOf(available) > criticalIndexOf(running)
