import { type IStateTreeNode, isAlive } from "mobx-state-tree"

import { logger } from "@/utils/logger/LoggerIndex"

import { openChanges } from "./openChanges"
import { pressClock } from "./pressClock"

/**
 * Takes what the user changes of a record to the server. Each request has the fields that it is for, without those
 * that a later change has replaced by the time it leaves, and goes out once all earlier ones with the same fields are
 * answered. `read` gives what the record shows, and `show` is the action that changes it here.
 */
export const createSaves = <Fields extends object>(
  self: IStateTreeNode,
  read: () => Fields,
  show: (fields: Partial<Fields>) => void,
) => {
  type Name = keyof Fields
  const namesOf = (fields: Partial<Fields>) => Object.keys(fields) as Name[]
  const pick = (fields: Partial<Fields>, names: Name[], isWanted = (_: Name) => true) =>
    Object.fromEntries(names.filter(isWanted).map((name) => [name, fields[name]])) as Partial<Fields>

  type Change = { fields: Partial<Fields>; answer?: Promise<unknown> }
  /** In the user's order. */
  let open: Change[] = []
  /** What the server has of the fields that are being changed, as far as it has told. */
  const atServer: Partial<Fields> = {}
  const latestAnswers = new Map<Name, number>()

  const isIn = (changes: Change[]) => (name: Name) => changes.some(({ fields }) => name in fields)
  const isOpen = (name: Name) => isIn(open)(name)
  const isBeforeAnswer = (name: Name) => pressClock.isBefore(latestAnswers.get(name) ?? 0)

  return {
    /**
     * Shows the fields at once, and tells whether the server took them, if the record is still there by then. Where it
     * didn't, they go back to what it has. `send` gives the fields as the server then has them, maybe with others, or
     * nothing when it refused.
     */
    save(
      fields: Partial<Fields>,
      send: (fields: Partial<Fields>) => Promise<Partial<Fields> | undefined>,
    ): Promise<boolean | undefined> {
      const names = namesOf(fields)
      const earlier = open.filter((change) => names.some(isIn([change])))
      Object.assign(
        atServer,
        pick(read(), names, (name) => !isOpen(name)),
      )
      const change: Change = { fields }
      open.push(change)
      show(fields)

      const takeTurn = async () => {
        // After a sign-out, the request would go out in the next user's name.
        if (!isAlive(self)) return undefined
        const isReplacing = isIn(open.slice(open.indexOf(change) + 1))
        const current = pick(fields, names, (name) => !isReplacing(name))
        const isReplaced = namesOf(current).length === 0
        const saved = isReplaced ? {} : await send(current).catch(logger.error)

        open = open.filter((other) => other !== change)
        const answered = [...names, ...namesOf(saved || {})]
        const answer = pressClock.countAnswer()
        answered.forEach((name) => latestAnswers.set(name, answer))
        Object.assign(atServer, saved)
        if (!isAlive(self)) return undefined
        show(pick(Object.assign({}, atServer, ...open.map((other) => other.fields)), answered))
        return saved !== undefined
      }
      const answer =
        earlier.length > 0 ? Promise.all(earlier.map((other) => other.answer)).then(takeTurn) : takeTurn()
      change.answer = answer
      openChanges.add(answer)
      return answer
    },
    /** What a record that comes in becomes: one from before a change doesn't undo it. */
    keep<Received extends Partial<Fields>>(received: Received): Received {
      const names = namesOf(received)
      Object.assign(
        atServer,
        pick(received, names, (name) => isOpen(name) && !isBeforeAnswer(name)),
      )
      return { ...received, ...pick(read(), names, (name) => isOpen(name) || isBeforeAnswer(name)) }
    },
  }
}
