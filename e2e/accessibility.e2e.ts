/*
 * Visits the app's screens, signed in and signed out, and expects `findFaults` to find nothing on
 * them. Four visitors share one queue of screen names in `checkAll`, which collects the faults
 * rather than stopping at the first, so one run names all the screens that fail.
 */
import { useApp } from "./support/app"
import { everyScreen, signedOutScreens } from "./support/everyScreen"
import { findFaults } from "./support/findFaults"
import { leaveScreens } from "./support/leaveScreens"
import type { Visitor } from "./support/visitorOf"

type Visit = () => Promise<unknown>

const VISITORS = 4
const PATIENCE = 30_000

const app = useApp()

/** Each visitor takes the next screen as soon as they are done with their last one. */
const checkAll = async (visitors: Visitor[], getVisits: (visitor: Visitor) => Record<string, Visit>) => {
  const faults: string[] = []
  // Only the names come from this record. Each visitor builds visits of their own, which act on
  // their own page.
  const names = Object.keys(getVisits(app))
  const check = async (visitor: Visitor) => {
    const visits = getVisits(visitor)
    visitor.page.setDefaultTimeout(PATIENCE)
    // Nothing is awaited between taking a name and the next visitor's turn, so no two get the same
    // one. An empty queue gives undefined, which ends the loop.
    for (let name = names.shift(); name; name = names.shift()) {
      try {
        await visits[name]!()
        for (const fault of await findFaults(visitor.page)) faults.push(`${name}: ${fault}`)
      } catch (failure) {
        // A screen that can't be opened counts as a fault too, and the visitor goes on to the
        // next.
        faults.push(`${name} can't be reached: ${String(failure)}`)
      }
      // Closes what the visit may have left open, even after a failure, before the next screen is
      // tried.
      await visitor.page.keyboard.press("Escape")
      await leaveScreens(visitor)
    }
  }
  await Promise.all(visitors.map(check))
  return faults
}

const openOthers = () => Promise.all(Array.from({ length: VISITORS - 1 }, () => app.openOther()))

test("no screen shuts anybody out", async () => {
  const visitors = [app, ...(await openOthers())]
  await Promise.all(
    visitors.map(async (visitor) => {
      await visitor.open()
      await visitor.signIn()
      await visitor.tabs().waitFor()
    }),
  )
  expect(await checkAll(visitors, (visitor) => everyScreen(visitor, app))).toEqual([])
})

test("nor does any before the sign-in", async () => {
  expect(await checkAll([app, ...(await openOthers())], (visitor) => signedOutScreens(visitor, app))).toEqual(
    [],
  )
})
