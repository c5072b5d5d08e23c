/*
 * Builds what stands for Expo's native side: the base classes, the modules by name and a few
 * functions. Each module that was found starts as a NativeModule, is filled with functions that
 * answer next to nothing, and then has its entry from createAnswers laid over it, which wins where
 * both have a name. Answers for a module that wasn't found go unused.
 */
import type { createNetwork } from "./createNetwork"
import type { ExpoParts } from "./readExpoModules"
import type { PhoneParts } from "./startPhone"

const PERMISSION = { status: "granted", granted: true, canAskAgain: true, expires: "never" }

/**
 * Listeners aren't kept, so no event reaches them. addListener still returns something with a
 * remove method, for callers that clean up after themselves.
 */
class EventEmitter {
  addListener() {
    return { remove: () => {} }
  }
  removeListener() {}
  removeAllListeners() {}
  emit() {}
  listenerCount() {
    return 0
  }
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

/** What the app can't do without. All else answers with nothing. */
const createAnswers = (
  { config, toApp }: PhoneParts,
  { ExpoFetchModule }: ReturnType<typeof createNetwork>,
): Record<string, object> => ({
  ExponentConstants: {
    manifest: JSON.stringify(config),
    executionEnvironment: "bare",
    // Without it, whatever is laid out by its height has none.
    statusBarHeight: 24,
  },
  ExpoApplication: { nativeApplicationVersion: "1.0.0", nativeBuildVersion: "1" },
  ExpoFontLoader: { getLoadedFonts: () => [] },
  ExpoFetchModule,
  ExpoLocation: {
    getCurrentPositionAsync: async () => toApp({ coords: { latitude: 59.8, longitude: 17.6 } }),
  },
})

/** Expo's native modules, as far as the platform has them. */
export const createExpo = (
  parts: PhoneParts,
  found: Map<string, ExpoParts>,
  network: ReturnType<typeof createNetwork>,
) => {
  const { toApp } = parts
  const answers = createAnswers(parts, network)
  const fill = <Target extends object>(target: Target, { functions, classes }: ExpoParts) => {
    for (const { name, isAsync } of functions) {
      const answer = name.includes("Permission") ? PERMISSION : undefined
      // Only an async function hands out the answer. A synchronous one gives undefined, even with
      // "Permission" in its name.
      Object.assign(target, { [name]: () => (isAsync ? Promise.resolve(toApp(answer)) : undefined) })
    }
    for (const [name, inner] of Object.entries(classes)) {
      // Each name gets a class of its own, since filling the prototype of SharedObject itself
      // would add the functions to all classes that extend it.
      const Shared = class extends SharedObject {}
      fill(Shared.prototype, inner)
      Object.assign(target, { [name]: Shared })
    }
    return target
  }
  // A module without an entry in the answers gives undefined here, which Object.assign skips.
  const modules = [...found].map(([name, described]) => [
    name,
    Object.assign(fill(new NativeModule(), described), answers[name]),
  ])
  return {
    EventEmitter,
    NativeModule,
    SharedObject,
    SharedRef,
    modules: Object.fromEntries(modules),
    getViewConfig: (module: string) =>
      found.has(module) ? toApp({ validAttributes: {}, directEventTypes: {} }) : null,
    uuidv4: () => crypto.randomUUID(),
  }
}
