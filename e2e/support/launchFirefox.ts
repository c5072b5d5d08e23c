import { firefox } from "playwright-core"

import { findBrowser } from "./findBrowser"

type Session = { send: (method: string, params: unknown) => Promise<unknown> }
type Inside = { _connection: { toImpl: (browser: unknown) => { _browserSession: Session } } }

/** Playwright opens no page before it has set the colours that a visitor prefers, which this Firefox can't be told. */
const UNKNOWN = "emulation.setMediaFeaturesOverride"

export const launchFirefox = async () => {
  const browser = await firefox.launch({ channel: "moz-firefox", executablePath: findBrowser("firefox") })
  const session = (browser as unknown as Inside)._connection.toImpl(browser)._browserSession
  const send = session.send.bind(session)
  session.send = async (method, params) => (method === UNKNOWN ? {} : send(method, params))
  return browser
}
