/** Time goes by only where a random test says so. */
export const stopClock = (now: Date) => {
  // The backend needs its own turns between the timers.
  const doNotFake = ["nextTick", "setImmediate", "clearImmediate", "queueMicrotask"] as const
  jest.useFakeTimers({ doNotFake: [...doNotFake], now })
  Object.assign(console, { log: () => {}, warn: () => {}, error: () => {} })
}

export const getSeeds = (first: string | undefined, count: string | undefined, usualCount: number) => {
  const length = Number(count ?? (first ? 1 : usualCount))
  return Array.from({ length }, (_, index) => Number(first ?? 1) + index)
}

/** `play` gives the story of those that went wrong. The shortest tells most. */
export const playAll = async (
  name: string,
  seeds: readonly number[],
  play: (seed: number) => Promise<string | undefined>,
  testName = "",
) => {
  const stories: { seed: number; story: string }[] = []
  for (const seed of seeds) {
    const story = await play(seed)
    if (story) stories.push({ seed, story })
  }
  const [shortest] = stories.toSorted((one, other) => one.story.length - other.story.length)
  if (!shortest) return

  const command = `${name.toUpperCase()}=${shortest.seed} npx jest ${name}s${testName && ` -t "${testName}"`}`
  throw new Error(
    [
      `${stories.length} of ${seeds.length} ${name}s went wrong: ${stories.map(({ seed }) => seed).join(", ")}`,
      shortest.story,
      `To play only this one: ${command}`,
    ].join("\n\n"),
  )
}
