/*
 * Binds a checkbox to `hasBeenAdded` of a cart entry; as an observer it renders again when that
 * changes, without help from its parent.
 */
import { observer } from "mobx-react-lite"
import { Checkbox, type CheckboxProps } from "@/components/checkbox/Checkbox"
import type { MembershipEntryCategory } from "@/models/cart/MembershipEntryCategoryModel"

type InCartCheckboxProps = Omit<CheckboxProps, "value"> & { membershipEntryCategory: MembershipEntryCategory }

export const InCartCheckbox = observer(({ membershipEntryCategory, ...rest }: InCartCheckboxProps) => (
  <Checkbox value={membershipEntryCategory.hasBeenAdded} {...rest} />
))
