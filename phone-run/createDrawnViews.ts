import type { PhoneParts } from "./startPhone"

/** What React keeps of a component: with development builds and releases alike. */
export type Fiber = {
  type: unknown
  return: Fiber | null
  ref: unknown
  memoizedProps: Record<string, unknown> | null
}

export type View = {
  kind: string
  tag: number
  props: Record<string, unknown>
  children: View[]
  fiber: Fiber
  /** How the animations' library knows what is native, and not to be copied. */
  REANIMATED_MAGIC_KEY: true
}

type Dispatch = (fiber: Fiber, event: string, payload: unknown) => void

const WIDTH = 390
const HEIGHT = 844
const later = (callback: (...measures: number[]) => void, ...measures: number[]) =>
  setTimeout(callback, 0, ...measures)
const nothing = () => {}

/** The views that text may stand in: elements of text, and fields. */
const TEXT_VIEW = /Text/
const isInText = (fiber: Fiber): boolean =>
  typeof fiber.type === "string"
    ? TEXT_VIEW.test(fiber.type)
    : fiber.return !== null && isInText(fiber.return)

/** Takes what React Native draws, and hands the views their events. Each view is as large as the screen. */
export const createDrawnViews = ({ toApp, fail }: Pick<PhoneParts, "toApp" | "fail">) => {
  const drawn = { views: [] as View[], dispatch: nothing as Dispatch }
  const change = (view: View, props: object | null, children: View[]): View => ({
    ...view,
    props: { ...view.props, ...props },
    children,
  })

  const manager = {
    createNode: (
      tag: number,
      kind: string,
      _root: number,
      props: View["props"] | null,
      fiber: Fiber,
    ): View => {
      // React names the components around an error that is thrown here.
      if (kind === "RCTRawText" && !isInText(fiber))
        fail(`Phones don't draw "${props?.text}": it stands in no text element`)
      return { kind, tag, props: props ?? {}, children: [], fiber, REANIMATED_MAGIC_KEY: true }
    },
    cloneNode: (view: View) => change(view, null, view.children),
    cloneNodeWithNewChildren: (view: View) => change(view, null, []),
    cloneNodeWithNewProps: (view: View, props: object) => change(view, props, view.children),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => change(view, props, []),
    appendChild: (parent: View, child: View) => {
      parent.children.push(child)
      return parent
    },
    createChildSet: (): View[] => [],
    appendChildToSet: (views: View[], view: View) => void views.push(view),
    completeRoot: (_root: number, views: View[]) => {
      drawn.views = views
    },
    registerEventHandler: (dispatch: Dispatch) => {
      drawn.dispatch = (fiber, event, payload) => dispatch(fiber, event, toApp(payload))
    },

    measure: (_view: View, callback: () => void) => later(callback, 0, 0, WIDTH, HEIGHT, 0, 0),
    measureInWindow: (_view: View, callback: () => void) => later(callback, 0, 0, WIDTH, HEIGHT),
    measureLayout: nothing,
    getBoundingClientRect: () => [0, 0, WIDTH, HEIGHT],
    getRelativeLayoutMetrics: () => [0, 0, WIDTH, HEIGHT],
    findNodeAtPoint: nothing,
    dispatchCommand: nothing,
    sendAccessibilityEvent: nothing,
    setNativeProps: nothing,
    configureNextLayoutAnimation: nothing,
    setIsJSResponder: nothing,

    // They only have to differ.
    unstable_DefaultEventPriority: 1,
    unstable_DiscreteEventPriority: 2,
    unstable_ContinuousEventPriority: 3,
    unstable_IdleEventPriority: 4,
    unstable_getCurrentEventPriority: () => 1,
  }
  return { drawn, manager }
}
