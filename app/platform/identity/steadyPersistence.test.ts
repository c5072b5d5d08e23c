/*
 * Checks what the wrapper makes of a store that fails or hangs. Each test builds a store class
 * from a few methods, wraps it and calls it by the library's internal names. The clock is faked,
 * so the time limit passes without a wait.
 */
import type { Persistence } from "firebase/auth"

import { crashReporter } from "../crashReporter/crashReporter"
import { steadyPersistence } from "./steadyPersistence"

const never = () => new Promise<never>(() => {})
const fail = () => {
  throw new Error("QuotaExceededError")
}

const storeOf = (methods: object) => {
  class Store {}
  // They go on the prototype because the wrapper reaches them through `super`. On the instance
  // they would hide the wrapper's own methods.
  Object.assign(Store.prototype, methods)
  const Steady = steadyPersistence(Store as unknown as Persistence) as unknown as new () => Record<
    "_isAvailable" | "_get" | "_set" | "_remove",
    (key?: string, value?: unknown) => Promise<unknown>
  >
  return new Steady()
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.spyOn(crashReporter, "reportError").mockReturnValue()
})
afterEach(() => jest.useRealTimers())

test("a store without room still gives the user that it holds", async () => {
  // A write that fails at once, unlike one that hangs, must not shut the store off for reading.
  const store = storeOf({ _get: async () => "ada", _set: fail, _remove: fail })
  await store._set("user", "ada")
  await store._remove("user")
  expect(await store._get("user")).toBe("ada")
})

test("a store that never opens is waited for once, and left alone from then on", async () => {
  const remove = jest.fn(never)
  const store = storeOf({ _isAvailable: never, _get: never, _remove: remove })
  const isAvailable = store._isAvailable()
  // The wrapper's whole limit: only now does the first call give up.
  await jest.advanceTimersByTimeAsync(5000)
  expect(await isAvailable).toBe(false)
  // The clock stands still from here, so this would never resolve if the store were asked again.
  expect(await store._get("user")).toBeNull()
  await store._remove("user")
  expect(remove).not.toHaveBeenCalled()
})
