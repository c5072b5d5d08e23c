/*
 * Times 200 pairs of small changes in a store of 10 entities and in one of 10,000. Both stores are
 * filled beforehand, so filling isn't timed. Nothing is asserted: the test prints its rounds as a
 * line of JSON, which `benchStateChange` finds in the output and compares.
 */
import AsyncStorage from "@react-native-async-storage/async-storage"

import { setupRootStore } from "@/models/root-store/setupRootStore"

import { measureInRounds } from "./rounds.mjs"

const CHANGES = 200

const section = (index: number, name = `Section ${index}`) => ({
  key: `section-${index}`,
  name,
  type: "section" as const,
  __unsafeParent: null,
})

const storeWith = async (entityCount: number) => {
  const rootStore = await setupRootStore()
  rootStore.rootNode.addZyrNodes(Array.from({ length: entityCount }, (_, index) => section(index)))
  rootStore.rootNode.children.forEach(({ name }) => name) // models are made when they are first read
  return rootStore
}

/** One change that is saved and one that isn't, each until all that it sets off has ended. */
const timeChanges = async ({ uiStore, rootNode }: Awaited<ReturnType<typeof storeWith>>) => {
  const start = performance.now()
  for (let index = 0; index < CHANGES; index++) {
    // Asked for before the change, so that a save that starts at once isn't missed, which would
    // leave the `await` hanging.
    const saved = nextSave()
    // Alternates so that each pass is a real change. The last of 200 sets "active" and the first
    // "discarded", so the next round starts with one too.
    uiStore.setProp("appOnboardingStatus", index % 2 ? "active" : "discarded")
    rootNode.addZyrNode(section(0, `Section of change ${index}`))
    await saved
  }
  return performance.now() - start
}

const nextSave = () =>
  new Promise<void>((resolve) => {
    jest.mocked(AsyncStorage.setItem).mockImplementationOnce(async () => resolve())
  })

it("costs the same however much the stores hold", async () => {
  const small = await storeWith(10)
  const large = await storeWith(10_000)
  const rounds = await measureInRounds({ small: () => timeChanges(small), large: () => timeChanges(large) })
  process.stdout.write(`rounds: ${JSON.stringify(rounds)}\n`)
}, 300_000)
