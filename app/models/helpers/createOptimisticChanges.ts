import { pressClock } from "./pressClock"

type Change<Fields> = { fields: Partial<Fields>; isConfirmed: boolean }

/**
 * Keeps track of changes that show before the server has taken them. The answers may come in any order: a
 * field shows what was asked for last and, where that failed, what the server took before.
 */
export const createOptimisticChanges = <Fields extends object>() => {
  let original: Partial<Fields> = {}
  let changes: Change<Fields>[] = []
  let lastAnswer = 0

  const valuesOf = (names: string[]) => {
    const values = Object.assign({}, original, ...changes.map(({ fields }) => fields))
    return Object.fromEntries(names.map((name) => [name, values[name]])) as Partial<Fields>
  }

  return {
    /** Begins a change of some `fields` of what is held `before`. The result ends it: it tells how they then stand. */
    open(before: Fields, fields: Partial<Fields>) {
      const names = Object.keys(fields)
      const held = Object.fromEntries(names.map((name) => [name, before[name as keyof Fields]]))
      original = { ...(held as Partial<Fields>), ...original }
      const change = { fields, isConfirmed: false }
      changes.push(change)

      return (isAccepted: boolean) => {
        lastAnswer = pressClock.countAnswer()
        change.isConfirmed = isAccepted
        if (!isAccepted) changes = changes.filter((other) => other !== change)
        const values = valuesOf(names)
        if (changes.every(({ isConfirmed }) => isConfirmed)) {
          changes = []
          original = {}
        }
        return values
      }
    },
    /** Whether the record that comes in is from before the latest change, which it must not undo. */
    isAhead: () => changes.length > 0 || pressClock.isBefore(lastAnswer),
  }
}
