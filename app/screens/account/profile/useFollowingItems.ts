/*
 * Builds the two rows, departments and companies, out of their stores. useData is handed the
 * fetcher of each count, and the observer around the hook renders again when a count or its status
 * changes. The title turns on whether the count is undefined, so a loaded zero is stated like any
 * other number.
 */
import { useData } from "@/hooks/data/DataHooksIndex"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"

/**
 * tx takes a count and uncountedTx stands alone: undefined picks the latter, whereas 0 picks tx
 * with a count of 0, and 3 picks it with a count of 3.
 */
type Titles = Record<"tx" | "uncountedTx", TxKeyPath>

/** States no number that hasn't been loaded. */
const getTitle = (count: number | undefined, { tx, uncountedTx }: Titles) =>
  count === undefined ? { titleTx: uncountedTx } : { titleTx: tx, titleTxOptions: { count } }

/** What the student follows: how many, and the way to them. Call it within an observer. */
export const useFollowingItems = () => {
  const { companyStore, departmentStore } = useStores()
  const push = usePush()
  useData({ fetcher: departmentStore.getFollowCount })
  useData({ fetcher: companyStore.getFollowCount })

  // The const assertion keeps the icon names as literal types instead of widening them to string.
  return [
    {
      icon: "building-library",
      ...getTitle(departmentStore.followCount, {
        tx: "profile-screen.following.department-count",
        uncountedTx: "departments-screen.header-text",
      }),
      titleProps: { onPress: () => push("followingDepartments") },
      loading: departmentStore.getDepartmentFollowCountStatus === "pending",
    },
    {
      icon: "building-office-2",
      ...getTitle(companyStore.followCount, {
        tx: "profile-screen.following.company-count",
        uncountedTx: "career.companies-screen.header-text",
      }),
      titleProps: { onPress: () => push("followingCompanies") },
      loading: companyStore.getCompanyFollowCountStatus === "pending",
    },
  ] as const
}
