/*
 * Draws titled items in a column and keeps the index of the open one as its only state. Each item
 * gets its expand flag from that index and reports presses through the context.
 */
import { type ReactNode, useCallback, useState } from "react"
import { Box, type BoxProps } from "@/components/box/Box"
import { AccordionContextProvider } from "./AccordionContext"
import { CoordinatedAccordionItem } from "./CoordinatedAccordionItem"

/**
 * No position in a list equals it, so every item is closed.
 */
const NONE = -1

export type AccordionProps<Item> = Omit<BoxProps, "children"> & {
  data: readonly { title: string; item: Item }[]
  renderItem: (item: Item) => ReactNode
}

/** A column of items of which at most one is open. */
export const Accordion = <Item,>({ data, renderItem, ...rest }: AccordionProps<Item>) => {
  const [openIndex, setOpenIndex] = useState(NONE)
  // Works from the current index, so the function stays the same between renders and the context
  // value doesn't change. With 2 open, pressing 2 gives -1 and pressing 0 gives 0.
  const select = useCallback(
    (index: number) => setOpenIndex((current) => (current === index ? NONE : index)),
    [],
  )

  return (
    <AccordionContextProvider value={select}>
      <Box {...rest}>
        {data.map(({ title, item }, index) => (
          <CoordinatedAccordionItem key={index} {...{ index, title }} expand={index === openIndex}>
            {renderItem(item)}
          </CoordinatedAccordionItem>
        ))}
      </Box>
    </AccordionContextProvider>
  )
}
