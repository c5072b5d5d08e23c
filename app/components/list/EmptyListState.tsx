import { observer } from "mobx-react-lite"
import { useListContext } from "./ListContext"
import { NoDataView, type NoDataViewProps } from "./NoDataView"

/** What a list shows without items, once it is told with which icon and text. */
export const EmptyListState = observer(({ icon, tx, ...rest }: NoDataViewProps) => {
  const { status } = useListContext()
  if (!icon || !tx) return null
  return <NoDataView flex={1} {...{ icon, tx, status }} {...rest} />
})
