let unfinished = 0

/** The clock stands still until the work has ended, which takes real time. */
export const holdClock = async <Result>(work: PromiseLike<Result>): Promise<Result> => {
  unfinished++
  try {
    return await work
  } finally {
    unfinished--
  }
}

const settle = async () => {
  do await new Promise(setImmediate)
  while (unfinished > 0)
}

/** Lets time go by, for the app and the backend alike. Whatever a timer starts ends before the next one. */
export const pass = async (time: number) => {
  let isOver = false
  setTimeout(() => (isOver = true), time)
  await settle()
  while (!isOver) {
    jest.advanceTimersToNextTimer()
    await settle()
  }
}
