/*
 * Gives the profile its pull-to-refresh: a pull loads the user anew, and the status of that load
 * is passed to the hook that says whether it is still refreshing.
 */
import type { RefreshControlProps } from "react-native"
import { observer } from "mobx-react-lite"
import { PullToRefresh } from "@/components/list/PullToRefresh"
import { useManualRefresh } from "@/components/list/useManualRefresh"
import { useStores } from "@/models/root-store/RootStoreIndex"

type UserDetailRefresherProps = Partial<RefreshControlProps> & { userKey: string }

export const UserDetailRefresher = observer(({ userKey, ...rest }: UserDetailRefresherProps) => {
  const { userStore } = useStores()
  const { refresh, isRefreshing } = useManualRefresh(
    () => void userStore.getUser(userKey),
    userStore.getUserStatus,
  )
  // The two own props come after `rest`, so a caller can't replace them.
  return <PullToRefresh {...rest} refreshing={isRefreshing} onRefresh={refresh} />
})
