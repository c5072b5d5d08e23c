import { useEffect, useRef, useState } from "react"
import type { RequestOutcome } from "@/models/helpers/status"

/** New texts that no field holds, by what they are about. The next field for one starts with the first. */
const waitingTexts = new WeakMap<object, string[]>()

const getWaiting = (target: object) => waitingTexts.get(target) ?? []
const putAside = (target: object, text: string) => {
  if (text.trim()) waitingTexts.set(target, [...getWaiting(target), text])
}
const takeBack = (target: object, text: string) => {
  const others = [...getWaiting(target)]
  if (others.includes(text)) others.splice(others.indexOf(text), 1)
  waitingTexts.set(target, others)
}

/**
 * What a field needs to send a new text, which stays until it has been sent or emptied, wherever the student goes.
 * A refused one comes back before what has been typed since, or waits where both together would be too long.
 */
export const useNewMessage = <Values extends { message: string }>(
  target: object,
  send: (values: Values) => Promise<RequestOutcome | undefined>,
  maxLength = Infinity,
) => {
  const [message] = useState(() => getWaiting(target)[0] ?? "")
  const held = useRef(message)
  const isOpen = useRef(false)

  useEffect(() => {
    isOpen.current = true
    takeBack(target, held.current)
    return () => {
      isOpen.current = false
      putAside(target, held.current)
    }
  }, [target])

  const giveBack = (refused: string) => {
    const joined = [refused, held.current].filter(Boolean).join(" ")
    if (isOpen.current && joined.length <= maxLength) held.current = joined
    else putAside(target, refused)
  }

  return {
    defaultValues: { message },
    onChange: (text: string) => {
      held.current = text
    },
    onSubmit: async (values: Values) => {
      held.current = ""
      const outcome = await send(values)
      if (outcome !== "done") giveBack(values.message)
      return outcome
    },
    /** What the field has to show once an answer is there, or it has been emptied: the next text that waits. */
    getText: () => {
      if (!held.current && isOpen.current) {
        held.current = getWaiting(target)[0] ?? ""
        takeBack(target, held.current)
      }
      return held.current
    },
  }
}
