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

type Start = { rootStore: RootStore; lateOrders?: Promise<void> }

const createRootStore = async (environment: Environment): Promise<Start> => {
  const loading = load(ROOT_STATE_STORAGE_KEY)
  try {
    const saved = await withTimeLimit(loading, LOAD_LIMIT)
    return { rootStore: RootStoreModel.create(restoreState(saved), environment) }
  } catch (error) {
    logger.error(error)
    const rootStore: RootStore = RootStoreModel.create(initialState, environment)
    const addOrders = (saved: unknown) => rootStore.cartStore.addLateOrders(restoreState(saved).cartStore)
    return { rootStore, lateOrders: loading.then(addOrders).catch(() => {}) }
  }
}

/** Creates the root store from what the last run saved, and keeps it saved and logged from then on. */
export const setupRootStore = async () => {
  const { rootStore, lateOrders } = await createRootStore(new Environment())
  saveState(rootStore, lateOrders)
  logActions(rootStore)
  return rootStore
}
