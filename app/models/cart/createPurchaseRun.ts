/** One run of a purchase. Its timers end with it, and a run that is over must change nothing more. */
export const createPurchaseRun = () => {
  const endings = new Set<() => void>()

  const run = {
    isOver: false,
    /** Also ends when the run does. */
    wait: (time: number) =>
      new Promise<void>((resolve) => {
        const end = () => {
          clearTimeout(timer)
          endings.delete(end)
          resolve()
        }
        const timer = setTimeout(end, time)
        endings.add(end)
      }),
    /** Calls back unless the run is over by then. */
    limit(time: number, onExpired: () => void) {
      const timer = setTimeout(onExpired, time)
      endings.add(() => clearTimeout(timer))
    },
    end() {
      run.isOver = true
      endings.forEach((end) => end())
      endings.clear()
    },
  }
  return run
}

export type PurchaseRun = ReturnType<typeof createPurchaseRun>
