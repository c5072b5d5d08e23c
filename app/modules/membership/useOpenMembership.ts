import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"

/** Opens a membership type where the student can join it: outside registries are connected, not bought from. */
export const useOpenMembership = () => {
  const { uiStore } = useStores()
  const push = usePush()

  return ({ key, source }: MembershipType) => {
    if (source === "unicore" && __FLAGS__.UNICORE_UPDATE_PROMPT) {
      uiStore.showUpdateDialog({
        titleTx: "ticket-cart.kivo-membership-update-prompt.title",
        informationTx: "ticket-cart.kivo-membership-update-prompt.short-instruction",
      })
    } else {
      push(source === "kivo" ? "membershipDetail" : "addMembership", { membershipTypeKey: key })
    }
  }
}
