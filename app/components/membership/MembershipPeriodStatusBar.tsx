/*
 * Maps a membership period's status to the variant, text and icon of a sale status bar, and hands
 * that bar the sale's start and the period's own action to run at that moment. Being an observer,
 * it redraws when the status or the start changes.
 */
import { observer } from "mobx-react-lite"
import { SaleStatusBar } from "@/components/status-bar/SaleStatusBar"
import type { StatusBarProps } from "@/components/status-bar/StatusBar"
import type { MembershipPeriod } from "@/models/membership/MembershipPeriodModel"

/**
 * The Record type demands an entry for each status, so a status added to the model fails to
 * compile until it has one here.
 */
const contents: Record<MembershipPeriod["status"], StatusBarProps> = {
  pending: { variant: "info", tx: "membership.release-date:label", icon: "rocket-launch" },
  selling: { variant: "success", tx: "membership.memberships-are-available", icon: "rocket-launch" },
  expired: { variant: "inactive", tx: "membership.expired:label" },
}

export const MembershipPeriodStatusBar = observer(({ period }: { period: MembershipPeriod }) => {
  const { status, saleStart, setSelling } = period
  return (
    <SaleStatusBar
      status={status}
      saleStart={saleStart}
      onStart={setSelling}
      contents={contents}
      justifyContent="flex-start"
    />
  )
})
