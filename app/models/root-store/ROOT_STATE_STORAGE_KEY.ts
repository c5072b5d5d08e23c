/**
 * Fixed storage key: state saved under another value isn't found with it.
 */
export const ROOT_STATE_STORAGE_KEY = "root-v1"
