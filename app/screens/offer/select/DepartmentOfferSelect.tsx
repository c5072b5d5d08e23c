/*
 * Lets the user pick one of a department's offers, in the same way as CompanyOfferSelect does for
 * a company. Both hooks run on every render, whether or not the department is in the store yet;
 * until it is, OfferSelect gets no header.
 */
import { observer } from "mobx-react-lite"
import { useDepartment, useDepartmentOffers } from "@/hooks/data/DataHooksIndex"
import type { Department } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useViewRecord } from "@/utils/records/useViewRecord"
import { OfferSelect } from "./OfferSelect"
import { OfferSelectHeader } from "./OfferSelectHeader"

/**
 * A component of its own, so that its hooks, the view record among them, run only once there is a
 * department to describe.
 */
const DepartmentHeader = observer(({ department }: { department: Department }) => {
  const push = usePush()
  const context = useRecordContext()
  const { key: departmentKey, name, logo, avatarFallback, viewRecordData } = department
  useViewRecord({ element: "offr_slct", ...viewRecordData })

  const open = () => {
    push("departmentDetail", { departmentKey })
    void department.record({ element: "lst_hdr", action: "opn", context })
  }
  // A department may lack a logo. The source is then undefined, and the fallback goes along for
  // that case.
  const avatar = { source: logo?.get("lg"), fallback: avatarFallback }
  return <OfferSelectHeader name={name} avatar={avatar} onPress={open} />
})
DepartmentHeader.displayName = "DepartmentOfferSelectHeader"

export const DepartmentOfferSelect = observer(({ departmentKey }: { departmentKey: string }) => {
  useDepartment(departmentKey)
  // The offers bring it too, and often first.
  const department = useStores().departmentStore.departmentByKey(departmentKey)
  const { departmentOffers, getOffers, status } = useDepartmentOffers(departmentKey)
  return (
    <OfferSelect
      offers={departmentOffers}
      getOffers={getOffers}
      status={status}
      header={department ? <DepartmentHeader department={department} /> : undefined}
    />
  )
})
