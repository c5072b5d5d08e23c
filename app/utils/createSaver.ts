/**
 * Keeps a stored copy up to date: call the result after each change. One write runs at a time, and the newest
 * state is written last. The promise ends when all that has changed so far is written.
 */
export const createSaver = (write: () => Promise<void>) => {
  let hasChanged = false
  let writing: Promise<void> | undefined

  const writeChanges = async () => {
    await null // changes made in one go are written together
    while (hasChanged) {
      hasChanged = false
      try {
        await write()
      } catch {
        // The next change writes the whole state again.
      }
    }
    writing = undefined
  }

  return () => {
    hasChanged = true
    return (writing ??= writeChanges())
  }
}
