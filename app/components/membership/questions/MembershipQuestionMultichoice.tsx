/*
 * Binds a select to the form field selectedOption under the question's key. The question heads the
 * list of options and is also the accessible name, since the visible label is generic.
 */
import { getSnapshot, type Instance } from "mobx-state-tree"
import { FormSelect } from "@/components/select/FormSelect"
import type { MembershipQuestionMultichoiceModel } from "@/models/membership/MembershipQuestionModel"

type MembershipQuestionMultichoiceProps = {
  multichoice: Instance<typeof MembershipQuestionMultichoiceModel>
}

/**
 * An option's key is what it resolves to and its label is only shown, so two options with equal
 * labels stay distinct.
 */
export const MembershipQuestionMultichoice = ({ multichoice }: MembershipQuestionMultichoiceProps) => (
  <FormSelect
    name={`${multichoice.key}.selectedOption`}
    // Copies: a refresh of the membership may give the store's options other contents.
    data={getSnapshot(multichoice.options)}
    optionExtractor={({ key, label }) => ({ label, resolver: key })}
    headerText={multichoice.question}
    labelTx="form:generic.select-label"
    aria-label={multichoice.question}
  />
)
