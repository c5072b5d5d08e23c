/*
 * Posts a greeting every quarter of a second until something comes back through the returned
 * handler, and reports an error without a text once 20 seconds have passed in silence. A ready
 * message subscribes to state changes and errors and sets `isReady`; from then on `play` decides
 * which orders go out.
 */
import { useEffect, useImperativeHandle, useRef, useState } from "react"
import { Time } from "@/utils/Time"
import { useEvent } from "@/utils/useEvent"
import type { VideoEmbedProps } from "./contract"
import { greeting, order, readEmbedMessage } from "./embedMessages"

const GREETING_PAUSE = Time.SECOND / 4
const PATIENCE = 20 * Time.SECOND

/** Leads the embedded player by messages: give it a way to post them, and hand it what comes back. */
export const useEmbedPlayer = (
  { ref, play, onReady, onChangeState, onError }: VideoEmbedProps,
  post: (message: string) => void,
) => {
  const [isReady, setIsReady] = useState(false)
  // A ref, because the running timer has to see the change and nothing that is drawn depends on
  // it.
  const hasAnswered = useRef(false)
  const send = useEvent(post)
  const giveUp = useEvent(() => onError())

  useEffect(() => {
    // It hears nothing until its own code has loaded, and doesn't tell when that is.
    const startedAt = Date.now()
    const timer = setInterval(() => {
      const isLate = Date.now() - startedAt > PATIENCE
      if (hasAnswered.current || isLate) clearInterval(timer)
      if (hasAnswered.current) return
      if (isLate) giveUp()
      else send(greeting)
    }, GREETING_PAUSE)
    return () => clearInterval(timer)
  }, [giveUp, send])

  useEffect(() => {
    if (!isReady || !play) return
    send(order("playVideo"))
    // Pausing is the cleanup of a play order: it is sent when `play` turns false or the component
    // unmounts, and never without a play before it.
    return () => send(order("pauseVideo"))
  }, [isReady, play, send])

  useImperativeHandle(ref, () => ({
    seekTo: (seconds, allowSeekAhead) => post(order("seekTo", seconds, allowSeekAhead)),
  }))

  return (data: unknown) => {
    const message = readEmbedMessage(data)
    // Even a message of type `other` counts as an answer and ends the greetings at the next tick.
    hasAnswered.current = true
    if (message.type === "ready") {
      post(order("addEventListener", "onStateChange"))
      post(order("addEventListener", "onError"))
      setIsReady(true)
      onReady()
    }
    if (message.type === "state") onChangeState(message.state)
    if (message.type === "error") onError(message.error)
  }
}
