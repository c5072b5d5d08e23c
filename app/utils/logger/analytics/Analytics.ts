/*
 * Shapes the app's events into calls of the analytics service. Small builders make the parameters
 * for checkouts and shares, and every public member passes through `tryCatchWrapper`, which
 * reports a failure and resolves without a value. The helpers above the class are unwrapped, so
 * members can combine them and their failures still reach the one wrapper around the whole. The
 * class keeps no state of its own between calls.
 */
import { analyticsService } from "@/platform/analytics/analyticsService"
import { maskSecrets } from "@/utils/secrets"

import { type AnalyticsCart, getCheckoutParams } from "./getCheckoutParams"
import { tryCatchWrapper } from "./tryCatchWrapper"

type Parameters = Record<string, unknown>
type Screen = Parameters & { screen_name: string; screen_path: string }
type UserDetails = { zyrNodeKey?: string | null; semester?: number | null }

/**
 * Parameters are masked before they leave; without any, undefined is passed on as it is.
 */
const logEvent = (name: string, parameters?: Parameters) =>
  analyticsService.logEvent(name, parameters && (maskSecrets(parameters) as Parameters))

/**
 * Without a cart nothing is logged, and that counts as success.
 */
const logCheckout = (event: string) => async (transactionId: string, cart?: AnalyticsCart | null) => {
  if (cart) await logEvent(event, { ...getCheckoutParams(cart), transaction_id: transactionId })
}

const logShare = (contentType: string) => (key: string, method?: string | null) =>
  analyticsService.logShare({
    content_type: contentType,
    item_id: key,
    method: method || `shared_${contentType}_url`,
  })

// Calls that belong together start in order, and none waits for the one before to succeed.

const reset = () =>
  Promise.all([
    analyticsService.setUserId(null),
    analyticsService.setUserProperties({ org_node_key: null, semester: null }),
  ])

/** The app's only door to the analytics service. Nothing here ever fails. */
export class Analytics {
  readonly logEvent = tryCatchWrapper(logEvent)
  readonly logAppOpen = tryCatchWrapper(() => analyticsService.logAppOpen())
  /**
   * The screen is spread last, so a `screen_class` of its own would replace the name.
   */
  readonly logScreen = tryCatchWrapper((screen: Screen) =>
    analyticsService.logScreenView({ screen_class: screen.screen_name, ...screen }),
  )

  /**
   * Both calls are started before either is awaited, so a rejected login event doesn't keep the
   * user id from being set. `Promise.all` rejects with the first failure, and that one is
   * reported.
   */
  readonly logSignIn = tryCatchWrapper((userId: string) =>
    Promise.all([analyticsService.logLogin({ method: "email" }), analyticsService.setUserId(userId)]),
  )
  /**
   * The event is started before the user id is cleared. Both parts are the unwrapped helpers.
   */
  readonly logSignOut = tryCatchWrapper(() => Promise.all([logEvent("sign_out"), reset()]))
  readonly logSignUp = tryCatchWrapper(() => analyticsService.logSignUp({ method: "email" }))

  readonly logBeginCheckout = tryCatchWrapper(logCheckout("begin_checkout"))
  readonly logPurchase = tryCatchWrapper(logCheckout("complete_checkout"))

  /**
   * The extra function takes the key alone, so the method is the default one here. The members
   * that wrap `logShare` directly let the caller name it.
   */
  readonly logShareActivtiy = tryCatchWrapper((key: string) => logShare("activity")(key))
  readonly logShareDepartment = tryCatchWrapper((key: string) => logShare("department")(key))
  readonly logShareMembership = tryCatchWrapper((key: string) => logShare("membership")(key))
  readonly logShareCompany = tryCatchWrapper(logShare("company"))
  readonly logShareJob = tryCatchWrapper(logShare("job"))
  readonly logSharePost = tryCatchWrapper(logShare("post"))
  readonly logShareOffer = tryCatchWrapper(logShare("offer"))

  /**
   * Both properties are written each time: one that is left out becomes null and clears the
   * earlier value. Semester 3 is sent as "3".
   */
  readonly setUserDetails = tryCatchWrapper(({ zyrNodeKey, semester }: UserDetails) =>
    analyticsService.setUserProperties({
      org_node_key: zyrNodeKey ?? null,
      semester: semester?.toString() ?? null,
    }),
  )
  readonly reset = tryCatchWrapper(reset)
}
