import type { RootStore } from "@/models/root-store/RootStoreIndex"

import { useAuthStatusEffect } from "./useAuthStatusEffect"

const effects = {
  onSignedIn: ({ authService }: RootStore) => void authService.checkFeatureFlags(),
  onSignedOut: ({ authService }: RootStore) => authService.setShouldCheckAuthenticatedFlags(),
}

/** Fetches the feature flags again for whoever has signed in. */
export const useAccountFlags = () => useAuthStatusEffect(effects)
