/*
 * Sorts a group's box props by name into those that arrange the body's content and those that stay
 * on the outer box.
 */
import type { BoxProps } from "@/components/box/Box"

const bodyLayoutNames = [
  "padding",
  "paddingBottom",
  "paddingEnd",
  "paddingStart",
  "paddingTop",
  "paddingVertical",
  "flexDirection",
  "justifyContent",
  "alignItems",
  "flexWrap",
  "gap",
] as const satisfies readonly (keyof BoxProps)[]

const isBodyLayout = (name: string) => (bodyLayoutNames as readonly string[]).includes(name)

/** What of a group's layout is its body's; nothing when none is given. */
export const splitBodyLayout = (props: BoxProps): { bodyLayout?: BoxProps; box: BoxProps } => {
  const entries = Object.entries(props)
  // A listed prop that is undefined ends up on neither side: { gap: undefined, flex: 1 } gives no
  // bodyLayout and a box of { flex: 1 }.
  const bodyLayout = entries.filter(([name, value]) => isBodyLayout(name) && value !== undefined)
  return {
    bodyLayout: bodyLayout.length > 0 ? Object.fromEntries(bodyLayout) : undefined,
    box: Object.fromEntries(entries.filter(([name]) => !isBodyLayout(name))),
  }
}
