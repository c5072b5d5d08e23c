/*
 * Turns an application into a `Status` by way of `getApplicationStatusSpecs`; the props of the
 * caller come last and so win over the specs.
 */
import { observer } from "mobx-react-lite"
import { Status, type StatusProps } from "@/components/status/Status"
import type { MembershipApplication } from "@/models/membership/MembershipApplicationModel"
import { getApplicationStatusSpecs } from "./getApplicationStatusSpecs"

type MembershipApplicationStatusProps = StatusProps & { membershipApplication: MembershipApplication }

export const MembershipApplicationStatus = observer(
  ({ membershipApplication, ...rest }: MembershipApplicationStatusProps) => (
    <Status {...getApplicationStatusSpecs(membershipApplication)} {...rest} />
  ),
)
