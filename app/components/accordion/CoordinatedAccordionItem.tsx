import { memo, type PropsWithChildren } from "react"
import { AccordionItem } from "./AccordionItem"
import { useItemSelect } from "./AccordionContext"

type CoordinatedAccordionItemProps = PropsWithChildren<{ index: number; title: string; expand: boolean }>

/** An item that the accordion around it opens and closes. Its body alone doesn't draw it again. */
export const CoordinatedAccordionItem = memo(
  ({ index, ...rest }: CoordinatedAccordionItemProps) => (
    <AccordionItem
      {...rest}
      marginTop={index > 0 ? "contentMarginMd" : undefined}
      onPress={useItemSelect(index)}
    />
  ),
  (before, after) =>
    before.index === after.index && before.expand === after.expand && before.title === after.title,
)
CoordinatedAccordionItem.displayName = "CoordinatedAccordionItem"
