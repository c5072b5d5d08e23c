/*
 * Opens a camera stream for a video element, and stops it when `front` changes or the component
 * unmounts. The request and the cleanup share `isGone` and `stream`, which belong to one run of
 * the effect.
 */
import { useEffect, useRef } from "react"
import { useEvent } from "@/utils/useEvent"

type Options = { front: boolean; onReady: () => void; onError: (error: unknown) => void }

/** Shows the camera in the video element that gets the ref, and lets go of it with the element. */
export const useCameraStream = (options: Options) => {
  const { front } = options
  const video = useRef<HTMLVideoElement>(null)
  const onReady = useEvent(options.onReady)
  const onError = useEvent(options.onError)

  useEffect(() => {
    let isGone = false
    let stream: MediaStream | undefined
    const release = () => stream?.getTracks().forEach((track) => track.stop())

    const open = async () => {
      try {
        stream = await navigator.mediaDevices.getUserMedia({
          video: { facingMode: front ? "user" : "environment", width: { ideal: 1280 } },
        })
        // The stream may arrive after the cleanup, whose `release` then found nothing to stop.
        // Without this second release the camera would stay on.
        if (isGone || !video.current) return release()
        video.current.srcObject = stream
        onReady()
      } catch (error) {
        // Once the cleanup has run, a failed request is no longer reported.
        if (!isGone) onError(error)
      }
    }
    void open()

    return () => {
      isGone = true
      release()
    }
  }, [front, onError, onReady])

  return video
}
