/*
 * Wraps the scroller for the career lists, with the count label as its header. It tells the
 * scroller of a bar only when the student has subject areas, the same condition under which
 * CareerHeader shows the search screen.
 */
import type { ReactElement } from "react"
import { observer } from "mobx-react-lite"
import type { ListEntry } from "@/components/list/getListKey"
import { ScrollerUnderBar, type ScrollerUnderBarProps } from "@/components/list/ScrollerUnderBar"
import { useStores } from "@/models/root-store/RootStoreIndex"

/**
 * The two omitted props are set here, so a list can't pass its own.
 */
type Props<Item extends ListEntry> = Omit<ScrollerUnderBarProps<Item>, "hasBar" | "ListHeaderComponent"> & {
  countLabel: ReactElement
}

const CareerFeedBase = <Item extends ListEntry>({ countLabel, ...rest }: Props<Item>) => (
  <ScrollerUnderBar
    hasBar={useStores().accountService.account?.hasSubjectAreas ?? false}
    ListHeaderComponent={countLabel}
    {...rest}
  />
)

/** A list of the career tab. */
export const CareerFeed = observer(CareerFeedBase) as typeof CareerFeedBase
