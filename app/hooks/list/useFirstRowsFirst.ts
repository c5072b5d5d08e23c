import { useEffect, useState } from "react"

/**
 * A list draws all that is in view and near it in one go, which holds up the screen. This hands it its first rows a
 * few in each frame, and after that many steps all of them.
 */
export const useFirstRowsFirst = <Row>(rows: readonly Row[], rowsPerStep: number, steps = 1) => {
  const [step, setStep] = useState(1)
  const isDone = step > steps
  const hasRows = rows.length > 0
  useEffect(() => {
    if (isDone || !hasRows) return
    const frame = requestAnimationFrame(() => setStep(step + 1))
    return () => cancelAnimationFrame(frame)
  }, [step, isDone, hasRows])

  const shownRows = isDone ? rows : rows.slice(0, step * rowsPerStep)
  // Along with the last row: for the same rows, a list tells only once that its end is near.
  return { shownRows, showsAll: shownRows.length === rows.length }
}
