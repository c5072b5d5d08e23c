import { type DependencyList, type RefObject, useEffect, useRef } from "react"

/** A cell by which long-lived callbacks read the latest value. It follows the value after each commit. */
export const useSyncedRef = <Value>(
  value: Value,
  dependencies: DependencyList = [value],
): RefObject<Value> => {
  const cell = useRef(value)
  useEffect(() => {
    cell.current = value
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the caller may list what the value is made of
  }, dependencies)
  return cell
}
