import { useState } from "react"
import { useFlashListContext } from "@shopify/flash-list"

const STEP = 20
const LENGTH = 10

/** The first cells of a list rise one after another; those further down don't wait. */
const getCascadeDelay = (index: number) => (index < LENGTH ? index * STEP : 0)

/** How a cell comes in as it is created. One that is drawn ahead, out of sight, spares a scrolling list that work. */
export const useEntrance = <Entrance>(index: number, createEntrance: (delay: number) => Entrance) => {
  const list = useFlashListContext()
  const [entrance] = useState(() => {
    const inView = list?.getRef()?.computeVisibleIndices()
    const isOutOfSight = inView && (index < inView.startIndex || index > inView.endIndex)
    return isOutOfSight ? undefined : createEntrance(getCascadeDelay(index))
  })
  return entrance
}
