import type { SavedState } from "./saveState"

/** Phones run the app once at a time. */
export const withOtherTabs = async (_storageKey: string, state: SavedState): Promise<SavedState> => state
