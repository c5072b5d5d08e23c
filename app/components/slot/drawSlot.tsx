import { type ComponentType, isValidElement, type ReactElement } from "react"

/** A place that the caller fills, with an element or with a component. */
export type Slot = ReactElement | ComponentType

export const drawSlot = (slot: Slot | undefined) => {
  if (!slot || isValidElement(slot)) return slot
  const Content = slot as ComponentType
  return <Content />
}
