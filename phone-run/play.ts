import { getConfig } from "expo/config"

import { startBackend } from "../backend/startBackend"
import { controlOf } from "../e2e/support/Control"
import { everyScreen } from "../e2e/support/everyScreen"
import { visitorOf, type Visitor } from "../e2e/support/visitorOf"
import { main } from "../scripts/run.mjs"
import { buyTicket } from "./buyTicket"
import { type Build, bundle } from "./bundle"
import { pageOf } from "./pageOf"
import type { Platform } from "./Platform"
import { readExpoModules } from "./readExpoModules"
import { readNativeSpecs } from "./readNativeSpecs"
import { startPhone } from "./startPhone"

/** A screen's own name. What opens within one is for browsers, which also lay it out. */
const SCREEN = /^\w+$/

/** Back to the tabs, from wherever the last screen has led. */
const leave = ({ page }: Visitor) =>
  page.evaluate(() => {
    const navigation = window.kivo.navigation!
    const { key, routes } = navigation.getRootState()!
    if (routes.length > 1) navigation.dispatch({ type: "POP_TO_TOP", target: key })
  })

/** Uses one build of the app as a student would, and fails with all that went wrong. */
main(async () => {
  const [platform, build] = process.argv.slice(2) as [Platform, Build]
  const { script, locate } = await bundle(platform, build)
  const backend = await startBackend({ port: 0 })
  const control = controlOf(backend.url)

  const faults = new Set<string>()
  let step = ""
  const report = (fault: unknown) => {
    const { stack = String(fault), componentStack = "" } = fault as {
      stack?: string
      componentStack?: string
    }
    const components = componentStack.split("\n", 10).join("\n")
    faults.add(`${step}: ${locate(stack + components)}`)
  }
  process.on("uncaughtException", report).on("unhandledRejection", report)
  const take = (name: string, run: () => Promise<unknown>) => {
    step = name
    return run().catch(report)
  }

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
  const start = () => {
    const phone = startPhone(options)
    const page = pageOf(phone)
    const student = visitorOf(
      () => page,
      () => backend.url,
    )
    return { phone, student }
  }

  await take("Signing in", async () => {
    const { phone, student } = start()
    await student.signIn()
    await student.tabs().waitFor()
    await phone.settle()
    phone.stop()
  })
  await take("Starting again", async () => {
    if (faults.size > 0) return
    const { phone, student } = start()
    await student.tabs().waitFor()
    await take("Buying a ticket", () => buyTicket(student, control))
    for (const [name, open] of Object.entries(everyScreen(student, { url: backend.url, control })))
      if (SCREEN.test(name))
        await take(`Opening ${name}`, async () => {
          await open()
          await phone.settle()
          await leave(student)
        })
  })

  for (const fault of faults) console.error(`\n${fault}`)
  process.exit(faults.size > 0 ? 1 : 0)
})
