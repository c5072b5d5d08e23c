import { useState } from "react"

type Toggle = { (next?: unknown): void; on: () => void; off: () => void }

/** A flag and its toggle. Whatever is no boolean, such as a press event, flips the flag. */
export const useToggle = (initialValue = false): [boolean, Toggle] => {
  const [value, setValue] = useState(initialValue)
  const [toggle] = useState(() =>
    Object.assign((next?: unknown) => setValue((current) => (typeof next === "boolean" ? next : !current)), {
      on: () => setValue(true),
      off: () => setValue(false),
    }),
  )
  return [value, toggle]
}
