import type { ChannelConfig } from "./ChannelConfig"
import type { FeatureFlags } from "./featureFlags"

declare global {
  var __DEVELOPMENT__: boolean
  var __TESTING__: boolean
  var __STAGING__: boolean
  var __BACKDOOR__: boolean
  var __PRODUCTION__: boolean
  /** The channel talks to the production servers. */
  var __PROD_ENV__: boolean
  /** The channel talks to the test servers. */
  var __TEST_ENV__: boolean
  var __ENV__: ChannelConfig
  /** Nothing observes the flags: a change shows where their reader renders or runs next. */
  var __FLAGS__: FeatureFlags
}
