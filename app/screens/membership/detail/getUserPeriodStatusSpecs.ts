/*
 * Turns a period's member status and end into the variant and text key of its badge.
 */
import type { UserMembershipPeriod } from "@/models/membership/UserMembershipPeriodModel"
import { Time } from "@/utils/Time"

type Period = Pick<UserMembershipPeriod, "memberStatus" | "validTo">

/** How a period that the student holds or held stands. */
export const getUserPeriodStatusSpecs = ({ memberStatus, validTo }: Period) => {
  // The comparison is strict: false with exactly Time.MONTH left, true one millisecond later and
  // from then on, even past the end. A period without an end never expires soon.
  const expiresSoon = validTo !== null && Date.now() > validTo.getTime() - Time.MONTH
  const specs = {
    active: { variant: "success", tx: "membership-detail.membership-history-section.status.active" },
    "expires-soon": {
      variant: "warning",
      tx: "membership-detail.membership-history-section.status.expires-soon",
    },
    expired: { variant: "alert", tx: "membership-detail.membership-history-section.status.expired" },
    pending: { variant: "information", tx: "membership-detail.membership-history-section.status.pending" },
  } as const
  // Just "active" gives way to the warning; an expired period keeps its own entry although
  // expiresSoon is true for it as well.
  return specs[memberStatus === "active" && expiresSoon ? "expires-soon" : memberStatus]
}
