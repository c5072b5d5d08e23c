import { BigAccordionItem, type BigAccordionItemProps } from "@/components/accordion/BigAccordionItem"
import { useToggle } from "@/hooks/useToggle"

/** A foldable section of a detail screen, closed at first. */
export const DetailAccordionItem = (props: Omit<BigAccordionItemProps, "expand">) => {
  const [isOpen, toggle] = useToggle()
  return <BigAccordionItem expand={isOpen} onPress={toggle} marginHorizontal="screenPadding" {...props} />
}
