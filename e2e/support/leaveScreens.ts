import type { Visitor } from "./visitorOf"

/** Back to the tabs, through whatever has opened over them and in them. What stayed open would be looked at again. */
export const leaveScreens = ({ page }: Visitor) =>
  page.evaluate(() => {
    const { navigation } = window.kivo
    const root = navigation?.getRootState()
    const tabs = root?.routes[0]?.state?.routes ?? []
    for (const stack of [root, ...tabs.map(({ state }) => state)])
      if (stack?.key && stack.routes.length > 1)
        navigation!.dispatch({ type: "POP_TO_TOP", target: stack.key })
  })
