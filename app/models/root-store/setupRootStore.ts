import { load } from "@/platform/keyValueStore/keyValueStore"
import { logger } from "@/utils/logger/LoggerIndex"
import { Time } from "@/utils/Time"
import { withTimeLimit } from "@/utils/withTimeLimit"

import { Environment } from "../helpers/Environment"
import { logActions } from "./actionLog"
import { initialState } from "./initialState"
import { ROOT_STATE_STORAGE_KEY } from "./ROOT_STATE_STORAGE_KEY"
import { restoreState } from "./restoreState"
import type { RootStore } from "./RootStore"
import { RootStoreModel } from "./RootStoreModel"
import { saveState } from "./saveState"

/** A store that never opens must not keep the app from starting. */
const LOAD_LIMIT = 5 * Time.SECOND

const createRootStore = async (environment: Environment): Promise<RootStore> => {
  try {
    const saved = await withTimeLimit(load(ROOT_STATE_STORAGE_KEY), LOAD_LIMIT)
    return RootStoreModel.create(restoreState(saved), environment)
  } catch (error) {
    logger.error(error)
    return RootStoreModel.create(initialState, environment)
  }
}

/** Creates the root store from what the last run saved, and keeps it saved and logged from then on. */
export const setupRootStore = async () => {
  const rootStore = await createRootStore(new Environment())
  saveState(rootStore)
  logActions(rootStore)
  return rootStore
}
