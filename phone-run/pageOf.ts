import type { Page } from "playwright-core"

import type { Fiber, View } from "./createDrawnViews"
import type { Phone } from "./startPhone"

type Text = string | RegExp
type Find = () => View[]

const TEXT = "RCTRawText"
/** In milliseconds. The app takes quicker presses for a double press. */
const BETWEEN_PRESSES = 350

const isHidden = ({ props }: View) => props.display === "none" || props.activityState === 0

/** Only the last screen of a stack is in view. */
const shownIn = ({ kind, children }: View) => (kind === "RNSScreenStack" ? children.slice(-1) : children)

const within = (views: View[]): View[] =>
  views.filter((view) => !isHidden(view)).flatMap((view) => [view, ...within(shownIn(view))])

/** Fields show a text of their own too. */
const textOf = ({ props, children }: View): string =>
  typeof props.text === "string"
    ? props.text
    : children
        .filter((child) => !isHidden(child))
        .map(textOf)
        .join("")

const labelOf = ({ props }: View) => (props.accessibilityLabel ?? props["aria-label"]) as string | undefined

const isPressable = ({ props }: View) =>
  props.onClick === true && !(props.accessibilityState as { disabled?: boolean } | null)?.disabled

const matches = (text: string | undefined, wanted: Text | undefined) =>
  wanted === undefined ||
  (text !== undefined && (typeof wanted === "string" ? text.trim() === wanted : wanted.test(text.trim())))

/** The ref that the app steers its navigation with: React keeps it with the component that it points to. */
const findNavigation = (fiber: Fiber | null): unknown => {
  const ref = (fiber?.ref ?? fiber?.memoizedProps?.ref) as { getRootState?: unknown } | null | undefined
  return !fiber || ref?.getRootState ? ref : findNavigation(fiber.return)
}

/** What the app shows on a phone, for the steps that browser tests take too: the part of a page that they use. */
export const pageOf = (phone: Phone) => {
  const { drawn, toApp, waitFor } = phone
  let pressedAt = 0
  const locate = (find: Find, what: string) => {
    const first = (found = find) => waitFor(() => found()[0], what)
    const inside = (accept: (view: View) => boolean, inner: string) =>
      locate(
        () => within(find().flatMap(({ children }) => children)).filter(accept),
        what ? `${inner} in ${what}` : inner,
      )
    return {
      find,
      what,
      or: (other: { find: Find; what: string }) =>
        locate(() => [...find(), ...other.find()], `${what} or ${other.what}`),
      first: () => locate(() => find().slice(0, 1), what),
      last: () => locate(() => find().slice(-1), what),
      filter: ({ hasText }: { hasText?: Text }) =>
        locate(() => find().filter((view) => matches(textOf(view), hasText)), what),
      getByRole: (role: string, { name }: { name?: Text } = {}) =>
        inside(
          (view) => view.props.role === role && matches(labelOf(view) ?? textOf(view), name),
          `the ${role} ${name ?? ""}`,
        ),
      getByLabel: (label: Text) => inside((view) => matches(labelOf(view), label), `the label ${label}`),
      getByText: (text: Text) =>
        inside((view) => view.kind !== TEXT && matches(textOf(view), text), `the text ${text}`),
      waitFor: async () => void (await first()),
      /** Presses as a screen reader does, once the app has come to rest: what comes into view may still be replaced. */
      click: async () => {
        const findTarget = () => {
          const [view] = find()
          return within(drawn.views).findLast(
            (target) => view && isPressable(target) && within([target]).includes(view),
          )
        }
        await first()
        await phone.settle()
        await waitFor(() => performance.now() - pressedAt > BETWEEN_PRESSES, "the next press")
        const { fiber, tag: target } = await waitFor(findTarget, what)
        pressedAt = performance.now()
        drawn.dispatch(fiber, "topClick", { target })
      },
      pressSequentially: async (text: string) => {
        const { fiber, tag: target } = await first()
        drawn.dispatch(fiber, "topFocus", { target })
        drawn.dispatch(fiber, "topChange", { target, text, eventCount: 1 })
        drawn.dispatch(fiber, "topBlur", { target })
      },
    }
  }

  phone.app.kivo = {
    get navigation() {
      for (const { fiber } of within(drawn.views)) {
        const navigation = findNavigation(fiber)
        if (navigation) return navigation
      }
    },
  }
  const evaluate = <Argument>(run: (argument: Argument) => unknown, argument: Argument) => {
    const runThere = phone.evaluate(`(${run})`) as typeof run
    return runThere(toApp(argument) as Argument)
  }
  const screen = locate(() => [{ children: drawn.views } as View], "")
  return Object.assign(screen, {
    evaluate: async (...given: Parameters<typeof evaluate>) => evaluate(...given),
    waitForFunction: (...given: Parameters<typeof evaluate>) =>
      waitFor(() => evaluate(...given), String(given[0])),
  }) as unknown as Page
}
