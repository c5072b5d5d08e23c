/*
 * Binds a written answer to the form field answer under the question's key. The visible label is
 * generic, so aria-label carries the question to screen readers.
 */
import type { Instance } from "mobx-state-tree"
import { FormField } from "@/components/form/FormField"
import type { MembershipQuestionFreetextModel } from "@/models/membership/MembershipQuestionModel"

type MembershipQuestionFreetextProps = { freetext: Instance<typeof MembershipQuestionFreetextModel> }

export const MembershipQuestionFreetext = ({ freetext }: MembershipQuestionFreetextProps) => (
  <FormField
    name={`${freetext.key}.answer`}
    labelTx="form:generic.freetext-question"
    aria-label={freetext.question}
  />
)
