import { flow, type IStateTreeNode, isAlive } from "mobx-state-tree"

/**
 * What the generator of an asynchronous action returns. Its steps answer with whatever they awaited, which
 * only `yield* toGenerator(promise)` types. Written out, it also keeps the stores' types from going in circles.
 */
// eslint-disable-next-line @typescript-eslint/no-explicit-any -- each step answers with a type of its own
export type Flow<Result = void> = Generator<PromiseLike<unknown>, Result, any>

/** The runs of an action that outlives a sign-out. Counting up drops those that are still waiting. */
export type Generation = { current: number }

/**
 * An asynchronous action of a node that may leave the tree while the action waits, as most stores do when
 * the user signs out. The rest of such an action is dropped, so that a late reply fills no new store.
 */
export const asyncAction = <Args extends unknown[], Result>(
  self: IStateTreeNode,
  generator: (...args: Args) => Flow<Result>,
  generation: Generation = { current: 0 },
) =>
  flow(function* (...args: Args): Flow<Result | undefined> {
    const { current } = generation
    const steps = generator(...args)
    let step = steps.next()

    while (!step.done) {
      let resume: () => typeof step
      try {
        const answer: unknown = yield step.value
        resume = () => steps.next(answer)
      } catch (error) {
        resume = () => steps.throw(error)
      }
      if (!isAlive(self) || generation.current !== current) return undefined
      step = resume()
    }
    return step.value
  })
