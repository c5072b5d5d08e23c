import { DetailHeader, NoDataView, type NoDataViewProps, Screen } from "@/components/ComponentsIndex"

type EditorPlaceholderProps = Pick<NoDataViewProps, "icon" | "status" | "refresher">

/** Stands in for an editor until what it edits has been loaded. */
export const EditorPlaceholder = (props: EditorPlaceholderProps) => (
  <Screen edges={["bottom"]}>
    <DetailHeader modal removeBorder />
    <NoDataView tx="empty-state.generic-error" {...props} />
  </Screen>
)
