import { type ComponentType, type PropsWithChildren, lazy, Suspense } from "react"

// Loaded when first shown, so that whoever only names a placeholder does not load the navigation with it.
const PlaceholderScreen = lazy(() => import("./PlaceholderScreen"))

/** A screen of later work: shows where it stands and what can be opened from there. */
export const placeholderScreen = (name: string): ComponentType => {
  const Placeholder = () => (
    <Suspense fallback={null}>
      <PlaceholderScreen name={name} />
    </Suspense>
  )
  Placeholder.displayName = name
  return Placeholder
}

/** A component of later work: renders only what it wraps, so that form and context providers let it through. */
export const placeholderComponent = (name: string) => {
  const Placeholder = ({ children }: PropsWithChildren<Record<string, unknown>>) => <>{children}</>
  Placeholder.displayName = name
  return Placeholder
}
