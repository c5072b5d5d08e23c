/** As long as the browser waits for what it is to press. */
const PATIENCE = 30_000

/** Repeats a check until it passes; its last failure is the test's. */
export const eventually = async <Result>(check: () => Result): Promise<Awaited<Result>> => {
  const deadline = Date.now() + PATIENCE
  for (;;) {
    try {
      return await check()
    } catch (failure) {
      if (Date.now() > deadline) throw failure
      await new Promise((resolve) => setTimeout(resolve, 100))
    }
  }
}
