import type { RootStore } from "@/models/root-store/RootStoreIndex"

import { useAuthStatusEffect } from "./useAuthStatusEffect"

const effects = {
  onSignedIn: (rootStore: RootStore) => void rootStore.getCategories(),
  onSignedOut: (rootStore: RootStore) => rootStore.setShouldFetchCategories(),
}

/** Fetches the category fixtures for whoever has signed in. */
export const useFixtures = () => useAuthStatusEffect(effects)
