import { generateUid } from "@/utils/generateUid"

import type { AppRun } from "./contract"

/** Phones run the app once at a time, so whatever another run has left is over. */
export const appRun: AppRun = { id: generateUid(), whenOver: async () => {} }
