import "../../../backend/useNodeFetch"

import { Api } from "@/services/api/ApiIndex"
import { AuthSvc } from "@/services/auth/AuthIndex"

import { startBackend } from "../../../backend/startBackend"
import { controlOf } from "../../../e2e/support/Control"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

/** For tests: stores whose requests go over the wire, to a local backend of the test's own. */
export const startBackendStores = async () => {
  const { url, close } = await startBackend({ port: 0 })
  globalThis.__ENV__ = { ...__ENV__, SERVER_BASE_URL: url, AUTH_URL: `${url}/auth` }
  const authSvc = new AuthSvc()

  const createStores = (): RootStore => {
    const api = new Api({ url: `${url}/student-app`, timeout: 2000 })
    return RootStoreModel.create(initialState, { api, authSvc })
  }
  return {
    close,
    control: controlOf(url),
    createStores,
    /** The stores of a signed-in user whose account has been loaded. */
    signIn: async (email: string) => {
      const rootStore = createStores()
      await rootStore.authService.signIn({ email, password: "kivo-sample" })
      await rootStore.accountService.getAccount()
      return rootStore
    },
  }
}
