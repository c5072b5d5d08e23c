import dayjs from "dayjs"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { Time } from "@/utils/Time"

type MemberDetails = Pick<NonNullable<MembershipType["memberDetails"]>, "isLifetime" | "status" | "timestamp">

type Specs = {
  labelTx?: TxKeyPath
  /** The chip's text, or the key of it. */
  text?: string
  tx?: TxKeyPath
  /** Which of the theme's member status colours it has. */
  state: "Active" | "ExpiresSoon" | "Expired" | "Pending"
}

/** What a membership card says about the membership's validity. */
export const getMembersStatusSpecs = ({ isLifetime, status, timestamp }: MemberDetails): Specs => {
  if (status === "expired") return { tx: "membership-card.status.expired", state: "Expired" }

  const text = timestamp ? dayjs(timestamp).format("YYYY-MM-DD") : undefined
  if (status === "pending") return { labelTx: "membership-card.active-from", text, state: "Pending" }

  const labelTx = "membership-card.valid-thru"
  if (isLifetime) return { labelTx, tx: "membership-card.status.lifetime", state: "Active" }
  if (!timestamp) return { tx: "membership-detail.membership-history-section.status.active", state: "Active" }
  const expiresSoon = Date.now() > timestamp.getTime() - Time.MONTH
  return { labelTx, text, state: expiresSoon ? "ExpiresSoon" : "Active" }
}
