import { type RefObject, useEffect } from "react"
import { retried } from "@/utils/retried"
import { useEvent } from "@/utils/useEvent"
import type { ScanResult } from "./contract"
import { loadQrReader } from "./loadQrReader.web"

const PAUSE = 150
/** Enough for a code that fills a quarter of the picture, and read in a few milliseconds. */
const LONG_SIDE = 720

const createFrameReader = () => {
  const canvas = document.createElement("canvas")
  const context = canvas.getContext("2d", { willReadFrequently: true })

  return (video: HTMLVideoElement) => {
    const { videoWidth, videoHeight } = video
    if (!context || !videoWidth || !videoHeight) return undefined
    const scale = Math.min(1, LONG_SIDE / Math.max(videoWidth, videoHeight))
    canvas.width = Math.round(videoWidth * scale)
    canvas.height = Math.round(videoHeight * scale)
    // The reader takes the camera's grain, and the pixels of screens, for modules.
    context.filter = "blur(1px)"
    context.drawImage(video, 0, 0, canvas.width, canvas.height)
    return context.getImageData(0, 0, canvas.width, canvas.height)
  }
}

/** Reads QR codes off a playing video for as long as there is someone to tell. */
export const useQrReader = (
  video: RefObject<HTMLVideoElement | null>,
  onScanned: ((result: ScanResult) => void) | undefined,
) => {
  const isReading = Boolean(onScanned)
  const tell = useEvent((result: ScanResult) => onScanned?.(result))

  useEffect(() => {
    if (!isReading) return
    const readFrame = createFrameReader()
    let isOver = false
    let timer: ReturnType<typeof setTimeout>

    const read = async () => {
      const findCode = await retried(loadQrReader)
      if (isOver) return
      const frame = video.current && readFrame(video.current)
      const code =
        frame && findCode(frame.data, frame.width, frame.height, { inversionAttempts: "dontInvert" })
      if (code?.data) tell({ data: code.data })
      timer = setTimeout(read, PAUSE)
    }
    void read()

    return () => {
      isOver = true
      clearTimeout(timer)
    }
  }, [isReading, tell, video])
}
