/** The app hasn't kept what it owes its users. */
export class BrokenPromise extends Error {}

export const promise = (isKept: boolean, text: string) => {
  if (!isKept) throw new BrokenPromise(text)
}

/** What has happened in a random test, for whoever has to find out why it went wrong. */
export const createStory = (title: string) => {
  const lines: string[] = []
  return {
    tell: (line: string) => void lines.push(`${new Date().toTimeString().slice(0, 8)} ${line}`),
    /** Names the place in the app where it has failed, if it has done more than break a promise. */
    explain(error: unknown) {
      const { message, stack = "" } = error as Error
      const places = stack
        .split("\n")
        .filter((line) => /\/app\/(?!.*\/(evenings|afternoons|play)\/)/.test(line))
      return [`${title}: ${message}`, ...(error instanceof BrokenPromise ? [] : places), ...lines].join("\n")
    },
  }
}
