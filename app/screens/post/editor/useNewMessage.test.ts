/*
 * Checks how useNewMessage keeps unsent text from one field to the next for the same post. The
 * tests open fields, type, send and leave, and decide themselves when and how a request ends, so
 * an answer can come before or after its field has closed.
 */
import { act, renderHook } from "@testing-library/react-native"

import type { RequestOutcome } from "@/models/helpers/status"

import { useNewMessage } from "./useNewMessage"

/**
 * Leaves room for "Me too" with 6 characters, but not for "Me too Anybody?" with 15.
 */
const MAX_LENGTH = 10

const openPost = () => {
  // Texts wait under this very object, so each test starts with none, while the fields of one
  // openPost share theirs.
  const post = {}
  const answers: ((outcome: RequestOutcome) => void)[] = []
  // A request stays open until answer settles it, the oldest first.
  const send = () => new Promise<RequestOutcome>((resolve) => answers.push(resolve))
  return {
    answer: (outcome: RequestOutcome) => act(async () => answers.shift()?.(outcome)),
    openField: () => {
      const { result, unmount } = renderHook(() => useNewMessage(post, send, MAX_LENGTH))
      const { defaultValues, onChange, onSubmit, getText } = result.current
      const submit = (message: string) => void onSubmit({ message })
      return { start: defaultValues.message, type: onChange, submit, getText, leave: unmount }
    },
  }
}

test("what was typed waits for the next field, until it has been sent", async () => {
  const { openField, answer } = openPost()
  const first = openField()
  first.type("Me")
  first.leave()

  const second = openField()
  expect(second.start).toBe("Me")
  second.submit("Me")
  second.leave()
  // The text is on its way now, so a field opened meanwhile starts empty.
  const third = openField()
  expect(third.start).toBe("")
  third.leave()
  // No field is open to take the refused text, so it waits for the fourth.
  await answer("error")

  const fourth = openField()
  expect(fourth.start).toBe("Me")
  fourth.submit("Me")
  await answer("done")
  fourth.leave()
  expect(openField().start).toBe("")
})

test("a refused text doesn't return once it has been deleted, or changed and sent", async () => {
  const { openField, answer } = openPost()
  const field = openField()
  field.submit("Me")
  await answer("error")
  expect(field.getText()).toBe("Me")
  field.type("")
  field.leave()

  const next = openField()
  expect(next.start).toBe("")
  next.submit("Me")
  await answer("error")
  next.submit("Me too")
  await answer("done")
  next.leave()
  expect(openField().start).toBe("")
})

test("a refused text joins what has been typed since, and waits where there is no room", async () => {
  const { openField, answer } = openPost()
  const field = openField()
  field.submit("Me")
  field.type("too")
  await answer("error")
  expect(field.getText()).toBe("Me too")

  field.submit("Me too")
  field.type("Anybody?")
  await answer("error")
  expect(field.getText()).toBe("Anybody?")
  field.submit("Anybody?")
  await answer("done")
  // Sending has emptied the field, so getText fetches the text that was put aside.
  expect(field.getText()).toBe("Me too")
})

test("a waiting text stays out of a field that has closed before its answer", async () => {
  const { openField, answer } = openPost()
  const field = openField()
  field.submit("Me too")
  field.type("Anybody?")
  await answer("error")
  field.submit("Anybody?")
  field.leave()
  await answer("done")
  // A closed field takes nothing, or the text would be lost to the next one.
  expect(field.getText()).toBe("")
  expect(openField().start).toBe("Me too")
})
