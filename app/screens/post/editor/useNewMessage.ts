import { useRef, useState } from "react"
import type { RequestOutcome } from "@/models/helpers/status"

/** New texts that the server refused, by what they are about. The next field for one starts with them. */
const refusedTexts = new WeakMap<object, string>()

/** What a field needs to send a new text, which isn't lost when the student leaves before it fails. */
export const useNewMessage = <Values extends { message: string }>(
  target: object,
  send: (values: Values) => Promise<RequestOutcome | undefined>,
) => {
  const [message = ""] = useState(() => refusedTexts.get(target))
  const ownText = useRef(message)
  return {
    defaultValues: { message },
    onSubmit: async (values: Values) => {
      // Another editor's text may have been refused meanwhile.
      if (refusedTexts.get(target) === ownText.current) refusedTexts.delete(target)
      ownText.current = values.message
      const outcome = await send(values)
      if (outcome === "error") refusedTexts.set(target, values.message)
      else if (refusedTexts.get(target) === values.message) refusedTexts.delete(target)
      return outcome
    },
  }
}
