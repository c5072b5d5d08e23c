/*
 * Lets the measurement made by ExpandableBase decide whether the section starts open or waits
 * behind a link. The answer comes back through a shared value, becomes React state, and returns to
 * the base as expand.
 */
import { useState } from "react"
import { useAnimatedReaction, useSharedValue } from "react-native-reanimated"
import { scheduleOnRN } from "react-native-worklets"
import { ExpandableBase, type ExpandableProps } from "./ExpandableBase"
import { ViewAllLink } from "./ViewAllLink"

export type ExpandableViewAllProps = Omit<ExpandableProps, "expand" | "isExpandable"> & {
  onViewAll?: () => void
}

/** Content that fits shows whole; taller content shows its peek, and a link to the rest. */
export const ExpandableViewAll = ({ onViewAll, ...rest }: ExpandableViewAllProps) => {
  // Undefined until the content is measured: the section is closed then, but no link shows yet.
  const [isOpen, setIsOpen] = useState<boolean>()
  const isExpandable = useSharedValue<boolean | undefined>(undefined)
  useAnimatedReaction(
    () => isExpandable.value,
    (isTaller, before) => {
      // Reacting to changes alone keeps a section that the user has opened open when its content
      // grows from 300 to 400 over a peek of 100.
      if (isTaller !== undefined && isTaller !== before) scheduleOnRN(setIsOpen, !isTaller)
    },
  )

  return (
    <>
      <ExpandableBase {...rest} expand={isOpen ?? false} isExpandable={isExpandable} />
      {isOpen === false && (
        <ViewAllLink
          onPress={() => {
            setIsOpen(true)
            onViewAll?.()
          }}
        />
      )}
    </>
  )
}
