/*
 * Fills the "for you" tab with suggested departments. One hook supplies the departments, the state
 * of their load and the means to repeat it. A spinner stands in while they load; after that the
 * list shows them, or an empty state that leads on to the explorer tab.
 */
import { useRef } from "react"
import { observer } from "mobx-react-lite"
import { type NavigationProp, useNavigation, useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { Spinner } from "@/components/ComponentsIndex"
import { useMainScreenWithSearchListSize } from "@/hooks/list/useMainScreenWithSearchListSize"
import type { Department } from "@/models/ModelsIndex"
import { DepartmentList } from "@/modules/ModulesIndex"
import { useSuggestedDepartments } from "@/modules/department/useSuggestedDepartments"
import { logger, useViewLogger } from "@/utils/logger/LoggerIndex"

/** Suggests departments of the student's own branch of the tree. */
export const UserZyrNodeDepartments = observer(() => {
  const { departments, isLoading, status, load } = useSuggestedDepartments()
  useViewLogger("campus_browser_for_you_tab", undefined, () => ({ department_count: departments.length }))

  const navigation = useNavigation<NavigationProp<{ explorer: undefined }>>()
  const estimatedListSize = useMainScreenWithSearchListSize()
  const list = useRef<FlashListRef<Department>>(null)
  // A press on the tab that is already open scrolls the list back to its top.
  useScrollToTop(list)

  if (isLoading) return <Spinner flex={1} backgroundColor="background" />
  // Trying again is offered after an error alone: otherwise an empty list is a proper answer.
  return (
    <DepartmentList
      ref={list}
      departments={departments}
      estimatedListSize={estimatedListSize}
      disableAnimations
      emptyState={{
        status,
        refresher: status === "error" ? load : undefined,
        icon: "academic-cap",
        tx: "campus-explorer.for-you-tab.placeholder",
        // The name has to be that of the sibling tab in `CampusBrowser`.
        onPress: () => navigation.navigate("explorer"),
      }}
      onDepartmentPress={({ key, loggerMeta }) =>
        logger.recordUserAction("press_campus_explorer_for_you_department", key, loggerMeta)
      }
    />
  )
})
