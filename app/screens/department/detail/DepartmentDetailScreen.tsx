import { useRef } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { useRoute } from "@react-navigation/native"
import { DetailHeader, ModalHost, Screen } from "@/components/ComponentsIndex"
import { useDepartment } from "@/hooks/data/DataHooksIndex"
import { CoverImageScroller, DepartmentDetail, DepartmentDetailScreenProvider } from "@/modules/ModulesIndex"
import { getNodeSheetHost } from "@/modules/department/detail/getNodeSheetHost"
import { MissingDepartment } from "@/modules/department/MissingDepartment"
import type { AnyParamList } from "@/utils/navigation/routes"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import coverImagePlaceholder from "../../../../assets/images/cover-image-placeholder.png"
import { DepartmentDetailScreenActions } from "./DepartmentDetailScreenActions"

type DepartmentDetailScreenProps = { route: { params: AnyParamList["departmentDetail"] } }

export const DepartmentDetailScreen = observer(({ route }: DepartmentDetailScreenProps) => {
  const { department, ...loading } = useDepartment(route.params.departmentKey)
  // The navigator gives every route a key of its own, so two detail screens of one department in
  // the same stack still pass different keys to the name of their modal host.
  const { key } = useRoute()
  // One ref goes to both the scroller and the detail, so the two work with the same title view.
  const titleRef = useRef<View>(null)

  // Keep hooks above this return, or their order would change once the department arrives.
  if (!department) {
    return (
      <Screen>
        <DetailHeader removeBorder />
        <MissingDepartment {...loading} />
      </Screen>
    )
  }

  // Details, cover image or its size may each be absent, and then the bundled placeholder is
  // shown. Without a logo the avatar gets an undefined source along with its fallback.
  const { name, logo, avatarFallback, details } = department
  return (
    <Screen>
      <RecordContextProvider context={["dpmt", "detl", "scrn"]}>
        <DepartmentDetailScreenProvider value={department}>
          <CoverImageScroller
            coverImg={details?.coverImage?.get("xl") ?? coverImagePlaceholder}
            avatarProps={{ source: logo?.get("lg"), fallback: avatarFallback }}
            title={name}
            titleRef={titleRef}
            ActionsComponent={DepartmentDetailScreenActions}
            extendsToBottomEdge
          >
            <DepartmentDetail department={department} titleRef={titleRef} padding="screenPadding" />
          </CoverImageScroller>
          <ModalHost name={getNodeSheetHost(key)} />
        </DepartmentDetailScreenProvider>
      </RecordContextProvider>
    </Screen>
  )
})
