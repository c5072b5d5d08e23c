/*
 * Draws a title that folds its content out, with the open state owned by the caller through expand
 * and onPress. The area and the header take the same handler, so a press on either one does the
 * same.
 */
import type { PropsWithChildren } from "react"
import { useSharedValue } from "react-native-reanimated"
import { Expandable } from "@/components/expandable/Expandable"
import type { PressableProps } from "@/components/pressable/Pressable"
import { PressableArea } from "@/components/pressable/PressableArea"
import { FoldHeader } from "./FoldHeader"

type AccordionItemProps = PropsWithChildren<
  Omit<PressableProps, "children"> & { title: string; expand: boolean }
>

export const AccordionItem = ({ title, expand, onPress, children, ...rest }: AccordionItemProps) => {
  // One value for both the header and the body, so the chevron turns in step with the fold.
  const progress = useSharedValue(0)
  return (
    <PressableArea hitSlop={12} onPress={onPress} {...rest}>
      <FoldHeader text={title} variant="bodyMd" onPress={onPress} {...{ expand, progress }} />
      <Expandable paddingTop="relatedContentMarginLg" {...{ expand, progress }}>
        {children}
      </Expandable>
    </PressableArea>
  )
}
