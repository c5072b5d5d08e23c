/*
 * Binds a question's checkbox to the form field isChecked under the question's key. It starts as
 * false, so an untouched box counts as a no instead of a missing value.
 */
import type { Instance } from "mobx-state-tree"
import { FormCheckbox } from "@/components/checkbox/FormCheckbox"
import type { MembershipQuestionCheckboxModel } from "@/models/membership/MembershipQuestionModel"

type MembershipQuestionCheckboxProps = { checkbox: Instance<typeof MembershipQuestionCheckboxModel> }

export const MembershipQuestionCheckbox = ({ checkbox }: MembershipQuestionCheckboxProps) => (
  <FormCheckbox
    name={`${checkbox.key}.isChecked`}
    defaultValue={false}
    label={checkbox.question}
    flex={1}
    enableLayoutAnimation
  />
)
