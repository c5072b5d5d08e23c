/*
 * Provides the two native modules that the animation libraries install themselves through. Each
 * install function puts a proxy on the app's global object, and the library then calls its methods
 * there.
 */
import { version as reanimated } from "react-native-reanimated/package.json"
import { version as worklets } from "react-native-worklets/package.json"

import type { PhoneParts } from "./startPhone"

/** There is no second thread that animates: what it shares with the app keeps the value that it began with. */
export const createAnimations = ({ app, toApp }: PhoneParts) => {
  const install = (name: string, answer: (method: string, argument: unknown) => unknown) => () => {
    // Any property read gives a function, so a method needs no entry of its own; its name decides
    // the answer.
    const answerAll = (_: object, method: string) => (argument: unknown) => answer(method, argument)
    app[name] = new Proxy({}, { get: answerAll })
    return true
  }
  // Taken from the installed packages, so these versions match the libraries' own JavaScript.
  Object.assign(app, { _REANIMATED_VERSION_CPP: reanimated, _WORKLETS_VERSION_CPP: worklets })
  return {
    WorkletsModule: {
      installTurboModule: install("__workletsModuleProxy", (method) =>
        /^(getStaticFeatureFlag|synchronizableGet)/.test(method) ? false : toApp({}),
      ),
    },
    ReanimatedModule: {
      installTurboModule: install(
        "__reanimatedModuleProxy",
        (method, flag) => method === "getStaticFeatureFlag" && flag === "USE_SYNCHRONIZABLE_FOR_MUTABLES",
      ),
    },
  }
}
