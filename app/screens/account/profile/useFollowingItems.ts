import { useData } from "@/hooks/data/DataHooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"

/** What the student follows: how many, and the way to them. Call it within an observer. */
export const useFollowingItems = () => {
  const { companyStore, departmentStore } = useStores()
  const push = usePush()
  useData({ fetcher: departmentStore.getFollowCount })
  useData({ fetcher: companyStore.getFollowCount })

  return [
    {
      icon: "building-library",
      titleTx: "profile-screen.following.department-count",
      titleTxOptions: { count: departmentStore.followCount },
      titleProps: { onPress: () => push("followingDepartments") },
      loading: departmentStore.getDepartmentFollowCountStatus === "pending",
    },
    {
      icon: "building-office-2",
      titleTx: "profile-screen.following.company-count",
      titleTxOptions: { count: companyStore.followCount },
      titleProps: { onPress: () => push("followingCompanies") },
      loading: companyStore.getCompanyFollowCountStatus === "pending",
    },
  ] as const
}
