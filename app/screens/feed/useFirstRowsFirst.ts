import { useEffect, useState } from "react"

/** About what fits above the tab bar. */
const FIRST_ROWS = 2

/** A feed shows its first rows before it draws those beneath them, which are as costly and can't be seen yet. */
export const useFirstRowsFirst = <Row>(rows: readonly Row[]) => {
  const [showsAll, setShowsAll] = useState(false)
  useEffect(() => {
    const frame = requestAnimationFrame(() => setShowsAll(true))
    return () => cancelAnimationFrame(frame)
  }, [])
  return { showsAll, shownRows: showsAll ? rows : rows.slice(0, FIRST_ROWS) }
}
