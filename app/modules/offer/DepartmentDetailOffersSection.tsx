/*
 * Gets a department's offers by its key and feeds them to the shared section, whose "view all"
 * press opens the department's full list and is recorded. It mirrors the company section, so a
 * change to one usually concerns the other.
 */
import { observer } from "mobx-react-lite"
import { useDepartmentOffers } from "@/hooks/data/DataHooksIndex"
import type { Department } from "@/models/ModelsIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { OffersSection } from "./OffersSection"
import { AVAILABLE_OFFERS, type OwnerOffersSectionProps } from "./ownerOffersSection"

type DepartmentOffersSectionProps = OwnerOffersSectionProps & { department: Department }

/**
 * The recorder falls back to the department itself; a screen about something else can pass its own
 * to have the press recorded there.
 */
export const DepartmentDetailOffersSection = observer(
  ({
    department,
    recorder = department,
    titleTx = AVAILABLE_OFFERS,
    ...rest
  }: DepartmentOffersSectionProps) => {
    const { key: departmentKey, name: departmentName } = department
    const { departmentOffers } = useDepartmentOffers(departmentKey)
    const push = usePush()
    const context = useRecordContext()

    const viewAll = () => {
      push("departmentOffers", { departmentKey, departmentName, recordContext: "dpmt" })
      const metadata = { offer_count: departmentOffers.length }
      // Recording isn't awaited, so the list opens without waiting for it.
      void recorder.record({ element: "sctn", action: "opn", target: "offrs", metadata, context })
    }
    return <OffersSection offers={departmentOffers} onViewAllPress={viewAll} titleTx={titleTx} {...rest} />
  },
)
