import { channels } from "./channels"
import { allFlagsOff } from "./featureFlags"

/** Publishes the release channel as process-wide values. A build without a channel is a production build. */
export const installChannel = (name: string | undefined) => {
  const channel = name || "production"

  globalThis.__DEVELOPMENT__ = channel === "development"
  globalThis.__TESTING__ = channel === "testing"
  globalThis.__STAGING__ = channel === "staging"
  globalThis.__BACKDOOR__ = channel === "backdoor"
  globalThis.__PRODUCTION__ = channel === "production"
  globalThis.__PROD_ENV__ = __PRODUCTION__ || __STAGING__ || __BACKDOOR__
  globalThis.__TEST_ENV__ = __DEVELOPMENT__ || __TESTING__

  // An unknown name gets the production servers, and none of the channel's flags.
  globalThis.__ENV__ = Object.hasOwn(channels, channel)
    ? channels[channel as keyof typeof channels]
    : channels.production
  globalThis.__FLAGS__ = allFlagsOff()
}
