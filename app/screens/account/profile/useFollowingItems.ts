import { useData } from "@/hooks/data/DataHooksIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"

/** What the student follows: how many, and the way to them. */
export const useFollowingItems = () => {
  const { departmentStore } = useStores()
  const push = usePush()
  useData({ fetcher: departmentStore.getFollowCount })

  return [
    {
      icon: "building-library",
      titleTx: "profile-screen.following.department-count",
      titleTxOptions: { count: departmentStore.followCount },
      titleProps: { onPress: () => push("followingDepartments") },
      loading: departmentStore.getDepartmentFollowCountStatus === "pending",
    },
  ] as const
}
