const PATIENCE = 30_000
const INTERVAL = 20

/** Waits for what a step needs to see, as a browser's page does. */
export const waitFor = async <Result>(find: () => Result | undefined | false, what: string) => {
  for (const end = Date.now() + PATIENCE; Date.now() < end;) {
    const found = find()
    if (found) return found
    await new Promise((resolve) => setTimeout(resolve, INTERVAL))
  }
  throw new Error(`Waited in vain for ${what}`)
}
