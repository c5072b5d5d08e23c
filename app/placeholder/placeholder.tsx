import type { PropsWithChildren } from "react"
import { lazyScreen } from "@/screens/lazyScreen"

const PlaceholderScreen = lazyScreen(async () => (await import("./PlaceholderScreen")).PlaceholderScreen)

/** A screen of later work: shows where it stands and what can be opened from there. */
export const placeholderScreen = (name: string) => {
  const Placeholder = () => <PlaceholderScreen name={name} />
  Placeholder.displayName = name
  return Placeholder
}

/** A component of later work: renders only what it wraps, so that form and context providers let it through. */
export const placeholderComponent = (name: string) => {
  const Placeholder = ({ children }: PropsWithChildren<Record<string, unknown>>) => <>{children}</>
  Placeholder.displayName = name
  return Placeholder
}
