import { DetailHeader, NoDataView, Screen } from "@/components/ComponentsIndex"
import type { NoDataViewProps } from "@/components/list/NoDataView"

type EditorPlaceholderProps = Pick<NoDataViewProps, "icon" | "status" | "refresher">

/** Stands in for an editor until what it edits has been loaded. */
export const EditorPlaceholder = (props: EditorPlaceholderProps) => (
  <Screen edges={["bottom"]}>
    <DetailHeader modal removeBorder />
    <NoDataView tx="empty-state.generic-error" {...props} />
  </Screen>
)
