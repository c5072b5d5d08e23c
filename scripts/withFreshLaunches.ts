import { type ConfigPlugin, withMainActivity } from "expo/config-plugins"

const ON_CREATE = "    super.onCreate(null)\n  }\n"
const FRESH_LAUNCH = `    // A start from the recent apps brings the link or message of the very first one along.
    val isOld = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (isOld || savedInstanceState != null) {
      setIntent(android.content.Intent(android.content.Intent.ACTION_MAIN))
    }
${ON_CREATE}
  // A link that is tapped while the app starts anew has to be found later.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`

export const forgetOldLaunches = (mainActivity: string) => {
  // A project that is written again has it already.
  if (mainActivity.includes(FRESH_LAUNCH)) return mainActivity
  if (!mainActivity.includes(ON_CREATE)) throw new Error("Android's main activity isn't as expected")
  return mainActivity.replace(ON_CREATE, FRESH_LAUNCH)
}

/** Android restores an app that it has ended with what first opened it: the app would open that link once more. */
export const withFreshLaunches: ConfigPlugin = (config) =>
  withMainActivity(config, (mod) => {
    mod.modResults.contents = forgetOldLaunches(mod.modResults.contents)
    return mod
  })
