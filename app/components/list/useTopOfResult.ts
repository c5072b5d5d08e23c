import { useEffect, useRef } from "react"

type Scrollable = { scrollToOffset(place: { offset: number; animated?: boolean }): void }

/** A reference for a list of what a search has found: it shows its top, where the best hits are, for each new search. */
export const useTopOfResult = <List extends Scrollable>(search: string | undefined) => {
  const list = useRef<List>(null)
  useEffect(() => list.current?.scrollToOffset({ offset: 0, animated: false }), [search])
  return list
}
