import { getConfig } from "expo/config"
import type { Page } from "playwright-core"

import { startBackend } from "../backend/startBackend"
import { controlOf } from "../e2e/support/Control"
import { everyScreen } from "../e2e/support/everyScreen"
import { leaveScreens } from "../e2e/support/leaveScreens"
import { visitorOf } from "../e2e/support/visitorOf"
import { main } from "../scripts/run.mjs"
import { buyTicket } from "./buyTicket"
import { type Build, bundle } from "./bundle"
import { pageOf } from "./pageOf"
import type { Platform } from "./Platform"
import { readExpoModules } from "./readExpoModules"
import { readFault } from "./readFault"
import { readNativeSpecs } from "./readNativeSpecs"
import { type Phone, startPhone } from "./startPhone"

/** A screen's own name. What opens within one is for browsers, which also lay it out. */
const SCREEN = /^\w+$/

/** Uses one build of the app as a student would, and fails with all that went wrong. */
main(async () => {
  // Released apps have a key for Android's maps: without one, they show places as text.
  process.env.GOOGLE_MAPS_ANDROID_KEY ??= "any"
  const [platform, build] = process.argv.slice(2) as [Platform, Build]
  const { script, locate } = await bundle(platform, build)
  const backend = await startBackend({ port: 0 })
  const control = controlOf(backend.url)

  /** The places of each fault. */
  const faults = new Map<string, string[]>()
  let step = ""
  const report = (fault: unknown) => {
    const { message, places } = readFault(fault, locate)
    const title = `${step}: ${message}`
    // React, the app and the crash reporter may all tell of one error.
    if (!faults.has(title)) faults.set(title, places)
  }
  process.on("uncaughtException", report).on("unhandledRejection", report)

  const options = {
    platform,
    script,
    report,
    backendUrl: backend.url,
    storage: new Map<string, string>(),
    config: getConfig(process.cwd(), { isPublicConfig: true }).exp,
    specs: readNativeSpecs(platform),
    expoModules: readExpoModules(platform),
  }
  let phone: Phone | undefined
  let page: Page
  const student = visitorOf(
    () => page,
    () => backend.url,
  )
  const start = async (enter?: () => Promise<void>) => {
    phone?.stop()
    phone = startPhone(options)
    page = pageOf(phone)
    await enter?.()
    await student.tabs().waitFor()
  }
  /** Says whether the student came to its end. */
  const take = async (name: string, run: () => Promise<unknown>) => {
    step = name
    try {
      await run()
      await phone!.settle()
      return true
    } catch (fault) {
      report(fault)
      return false
    }
  }

  const hasBought =
    (await take("Signing in", () => start(() => student.signIn()))) &&
    (await take("Starting again", () => start())) &&
    (await take("Buying a ticket", () => buyTicket(student, control)))
  const screens = Object.entries(everyScreen(student, { url: backend.url, control }))
  for (const [name, open] of hasBought ? screens.filter(([name]) => SCREEN.test(name)) : []) {
    if (await take(`Opening ${name}`, open)) await leaveScreens(student)
    // What has failed may have taken the whole app along.
    else if (!(await take(`Starting again after ${name}`, () => start()))) break
  }

  for (const [title, places] of faults) console.error(["", title, ...places].join("\n"))
  process.exit(faults.size > 0 ? 1 : 0)
})
