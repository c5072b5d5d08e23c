import { useCallback, useRef, useState } from "react"
import { observer } from "mobx-react-lite"
import { type NavigationProp, useFocusEffect, useNavigation, useScrollToTop } from "@react-navigation/native"
import type { FlashListRef } from "@shopify/flash-list"
import { Spinner } from "@/components/ComponentsIndex"
import { useMainScreenWithSearchListSize } from "@/hooks/list/useMainScreenWithSearchListSize"
import { useRefresher } from "@/hooks/list/useRefresher"
import type { Department } from "@/models/ModelsIndex"
import { type RootStore, useStores } from "@/models/root-store/RootStoreIndex"
import { DepartmentList } from "@/modules/ModulesIndex"
import { getSuggestedDepartments } from "@/modules/department/getSuggestedDepartments"
import { logger, useViewLogger } from "@/utils/logger/LoggerIndex"

const getBranch = ({ account }: RootStore["accountService"]) =>
  account?.studentAppWorkspace?.zyrNodeBranch ?? []

/** Suggests departments of the student's own branch of the tree. */
export const UserZyrNodeDepartments = observer(() => {
  const { accountService } = useStores()
  const branch = getBranch(accountService)
  const [isLoading, setIsLoading] = useState(true)
  // What has been loaded stays. What failed is tried again at the next visit.
  useFocusEffect(
    useCallback(() => {
      const loads = getBranch(accountService).map((node) => node.getChildrenAndDepartments())
      void Promise.all(loads).then(() => setIsLoading(false))
    }, [accountService]),
  )

  const departmentCount = branch.reduce((count, node) => count + node.departmentCount, 0)
  const departments = useRefresher(getSuggestedDepartments(branch), [departmentCount])
  useViewLogger("campus_browser_for_you_tab", undefined, () => ({ department_count: departments.length }))

  const navigation = useNavigation<NavigationProp<{ explorer: undefined }>>()
  const estimatedListSize = useMainScreenWithSearchListSize()
  const list = useRef<FlashListRef<Department>>(null)
  useScrollToTop(list)

  if (isLoading) return <Spinner flex={1} backgroundColor="background" />
  return (
    <DepartmentList
      ref={list}
      departments={departments}
      estimatedListSize={estimatedListSize}
      disableAnimations
      emptyState={{
        icon: "academic-cap",
        tx: "campus-explorer.for-you-tab.placeholder",
        onPress: () => navigation.navigate("explorer"),
      }}
      onDepartmentPress={({ key, loggerMeta }) =>
        logger.recordUserAction("press_campus_explorer_for_you_department", key, loggerMeta)
      }
    />
  )
})
