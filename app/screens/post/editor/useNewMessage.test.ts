import { act, renderHook } from "@testing-library/react-native"

import type { RequestOutcome } from "@/models/helpers/status"

import { useNewMessage } from "./useNewMessage"

test("a refused text waits for the next field, until it has been sent", async () => {
  const post = {}
  const answers: ((outcome: RequestOutcome) => void)[] = []
  const open = () =>
    renderHook(() =>
      useNewMessage(post, () => new Promise<RequestOutcome>((resolve) => answers.push(resolve))),
    )
  const first = open()
  expect(first.result.current.defaultValues.message).toBe("")
  const refused = first.result.current.onSubmit({ message: "Me" })
  const taken = first.result.current.onSubmit({ message: "Too" })
  first.unmount()
  await act(async () => {
    answers.shift()?.("error")
    answers.shift()?.("done")
    await Promise.all([refused, taken])
  })

  const next = open()
  expect(next.result.current.defaultValues.message).toBe("Me")
  const again = next.result.current.onSubmit({ message: "Me" })
  answers.shift()?.("done")
  await again
  expect(open().result.current.defaultValues.message).toBe("")
})
