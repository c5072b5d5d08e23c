/*
 * Binds the general follow button to a company, showing its state and toggling it on a press
 * without waiting for the outcome.
 */
import { observer } from "mobx-react-lite"
import { FollowButton, type FollowButtonProps } from "@/components/button/FollowButton"
import type { Company } from "@/models/company/CompanyModel"
import { useRecordContext } from "@/utils/records/useRecordContext"

/**
 * The two omitted props would otherwise override the company's, since rest is spread last.
 */
type Props = Omit<FollowButtonProps, "following" | "onPress"> & { company: Company }

export const CompanyFollowButton = observer(({ company, ...rest }: Props) => {
  const context = useRecordContext()
  return (
    <FollowButton
      following={company.following}
      onPress={() => void company.toggleFollowing({ element: "btn_flw", context })}
      {...rest}
    />
  )
})
