/*
 * Tests how the form hook follows the cart's answers, with a real store tree on top of a faked
 * API. The cart is filled from a faked response, a small component runs the hook on it, and the
 * test then changes the form and the model in turn.
 */
import { act } from "@testing-library/react-native"
import { observer } from "mobx-react-lite"
import type { UseFormReturn } from "react-hook-form"

import {
  isMembershipCartWithQuestions,
  type MembershipCartWithQuestions,
} from "@/models/cart/MembershipCartModel"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { fullDto } from "@/services/api/membership/membershipTypeDto.fixture"
import { showTestScreen } from "@/utils/navigation/showTestScreen"

import { useMembershipApplicationForm } from "./useMembershipApplicationForm"

/**
 * The previous answer is what the form is expected to start with. The key doubles as the
 * question's text.
 */
const question = (key: string, index: number, previousAnswer: string) => ({
  ...{ membershipFreetextQuestionKey: key, index, isRequired: true, question: key, previousAnswer },
})

/**
 * The order counts: the membership type has to be loaded before the cart can be given it. The
 * guard at the end narrows the type for the hook and stops the test early if the questions did not
 * arrive.
 */
const openCart = async () => {
  const data = fullDto({ questions: [question("voice", 0, "Alto"), question("choir", 1, "None")] })
  const { environment } = fakeEnvironment({ "get /v4/membership-types/singer": () => ({ data }) })
  const { cartStore, membershipStore } = RootStoreModel.create(initialState, environment)
  await membershipStore.getMembershipType("singer")
  cartStore.setMembershipCart("checkout", membershipStore.membershipTypeByKey("singer")!)
  const cart = cartStore.cartByKey("checkout")
  if (!isMembershipCartWithQuestions(cart)) throw new Error("No questions")
  return cart
}

test("a form takes over the answers of another one, but for those that the student has changed in it", async () => {
  const cart = await openCart()
  // Carries the form out of the component. It is assigned on each render, so the test reads the
  // latest one.
  const held = {} as { form: UseFormReturn<Record<string, { answer?: string }>> }
  const Form = observer(({ membershipCart }: { membershipCart: MembershipCartWithQuestions }) => {
    held.form = useMembershipApplicationForm(membershipCart) as never
    return null
  })
  showTestScreen(() => <Form membershipCart={cart} />)
  const getTexts = () => Object.values(held.form.getValues()).map(({ answer }) => answer)
  expect(getTexts()).toEqual(["Alto", "None"])

  // The dirty flag marks "voice" as changed by the student, which is what sets it apart from
  // "choir" in the next step.
  act(() => held.form.setValue("voice.answer", "Bass", { shouldDirty: true }))
  const { answers, showAnswers } = cart.membershipType.details
  // Gives both questions the answer "Other" in the model. "voice" is dirty and keeps "Bass", while
  // the untouched "choir" goes from "None" to "Other".
  act(() => showAnswers({ answers: answers.map((one) => ({ ...one, answer: "Other" })) }))
  expect(getTexts()).toEqual(["Bass", "Other"])
})
