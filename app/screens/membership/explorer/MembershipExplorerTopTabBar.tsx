/*
 * Holds the place of the tab bar with a spinner of the same height, then passes its props on to
 * the real bar.
 */
import { useEffect, useState } from "react"
import { observer } from "mobx-react-lite"
import type { MaterialTopTabBarProps } from "@react-navigation/material-top-tabs"
import { Spinner, TopTabBar } from "@/components/ComponentsIndex"
import { useAutoRetry } from "@/hooks/useAutoRetry"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { TAB_VIEW_BAR_HEIGHT } from "@/theme/ThemeIndex"

/** Waits with the tabs until the student's invitations and applications have been asked for. */
export const MembershipExplorerTopTabBar = observer((props: MaterialTopTabBarProps) => {
  const { getMembershipApplications, getMembershipApplicationsStatus } = useStores().membershipStore
  const [isLoading, setIsLoading] = useState(true)
  // The braceless arrow needs void: an effect may return a cleanup function, not a promise.
  useEffect(
    () => void getMembershipApplications().then(() => setIsLoading(false)),
    [getMembershipApplications],
  )
  // A retry leaves isLoading alone, so tabs that are already showing do not turn back into a
  // spinner.
  useAutoRetry(getMembershipApplicationsStatus, () => void getMembershipApplications())

  if (isLoading) return <Spinner height={TAB_VIEW_BAR_HEIGHT} backgroundColor="background" />
  return <TopTabBar {...props} />
})
