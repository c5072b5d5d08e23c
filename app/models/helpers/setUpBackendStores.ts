import "../../../backend/useNodeFetch"

import { Api } from "@/services/api/ApiIndex"
import { AuthSvc } from "@/services/auth/AuthIndex"
import { Time } from "@/utils/Time"

import { startBackend } from "../../../backend/startBackend"
import { controlOf } from "../../../e2e/support/Control"
import { initialState } from "../root-store/initialState"
import type { RootStore } from "../root-store/RootStore"
import { RootStoreModel } from "../root-store/RootStoreModel"

/**
 * For tests: stores whose requests go over the wire, to a local backend of the file's own. Each test gets fresh
 * sample data. The file has to replace the identity provider by its fixture.
 */
export const setUpBackendStores = () => {
  let close: (() => Promise<void>) | undefined
  const authSvc = new AuthSvc()

  const backend = {
    control: undefined as unknown as ReturnType<typeof controlOf>,
    createStores: (): RootStore => {
      const api = new Api({ url: `${__ENV__.SERVER_BASE_URL}/student-app`, timeout: 20 * Time.SECOND })
      return RootStoreModel.create(initialState, { api, authSvc })
    },
    /** The stores of a signed-in user whose account has been loaded. */
    signIn: async (email: string) => {
      const rootStore = backend.createStores()
      await rootStore.authService.signIn({ email, password: "kivo-sample" })
      await rootStore.accountService.getAccount()
      return rootStore
    },
    /** What the server would answer now to a request that has been sent before. */
    readReply: async (path: string) => {
      const [request] = await backend.control.requests(path)
      const { authorization = "" } = request?.headers as Record<string, string>
      return (await fetch(__ENV__.SERVER_BASE_URL + path, { headers: { authorization } })).json()
    },
  }

  beforeAll(async () => {
    const { url, ...server } = await startBackend({ port: 0 })
    close = server.close
    globalThis.__ENV__ = { ...__ENV__, SERVER_BASE_URL: url, AUTH_URL: `${url}/auth` }
    backend.control = controlOf(url)
    // Loads the code of all stores, which no single test should have to wait for.
    await backend.signIn("ada@kivo.test")
  })
  beforeEach(() => backend.control.reset())
  afterAll(() => close?.())

  return backend
}
