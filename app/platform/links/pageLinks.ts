import type { Unsubscribe } from "../Unsubscribe"
import type { PushMessage } from "./contract"

/** A browser hands a running page no links and no push messages: they come by the test handle. */
const createSource = <Event>() => {
  const listeners = new Set<(event: Event) => void>()
  return {
    emit: (event: Event) => listeners.forEach((listener) => listener(event)),
    listen: (listener: (event: Event) => void): Unsubscribe => {
      listeners.add(listener)
      return () => listeners.delete(listener)
    },
  }
}

export const openedLinks = createSource<string>()
export const tappedMessages = createSource<PushMessage>()
