/*
 * Lists departments as cards, passing a press on a card to the caller together with its
 * department. Pull to refresh, the empty state and the keyboard behaviour have defaults here.
 */
import { observer } from "mobx-react-lite"
import { DepartmentCard, List } from "@/components/ComponentsIndex"
import type { ListProps } from "@/components/list/List"
import type { Department } from "@/models/ModelsIndex"

/**
 * The remaining props are spread last, so a caller can replace these defaults. Data and renderItem
 * are left out, since they would replace the cards.
 */
export type DepartmentListProps = Omit<ListProps<Department>, "data" | "renderItem"> & {
  departments: readonly Department[]
  getDepartments?: () => void
  onDepartmentPress?: (department: Department) => void
}

export const DepartmentList = observer(
  ({ departments, getDepartments, onDepartmentPress, ...rest }: DepartmentListProps) => (
    <List
      data={departments}
      renderItem={({ item }) => (
        <DepartmentCard
          department={item}
          marginHorizontal="listItemPadding"
          onPress={() => onDepartmentPress?.(item)}
        />
      )}
      refresher={getDepartments}
      emptyState={{ icon: "academic-cap", tx: "departments-screen.placeholder" }}
      extendsToBottomEdge
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      {...rest}
    />
  ),
)
