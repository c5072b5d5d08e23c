/** How long the app may have nothing to do before something counts as missing. Times are in milliseconds. */
const PATIENCE = 5_000
/** How long it may be busy, on any machine. */
const LIMIT = 300_000
const INTERVAL = 20

export type WaitFor = <Result>(find: () => Result | undefined | false, what: string) => Promise<Result>

/** Waits for what a step needs to see, as a browser's page does. A slow machine only makes it take longer. */
export const createWaitFor =
  (isBusy: () => boolean): WaitFor =>
  async (find, what) => {
    const end = Date.now() + LIMIT
    for (let rest = 0; rest < PATIENCE && Date.now() < end;) {
      const found = find()
      if (found) return found
      await new Promise((resolve) => setTimeout(resolve, INTERVAL))
      if (!isBusy()) rest += INTERVAL
    }
    throw new Error(`Waited in vain for ${what}`)
  }
