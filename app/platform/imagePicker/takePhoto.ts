/*
 * Takes a picture with the browser's camera in a dialog that fills the window. The camera is asked
 * for first, so a refusal rejects before anything is on the page. The dialog then waits for a
 * button or the Escape key, and a frame is drawn while the stream still runs. Camera and dialog
 * are given up at the end, even after an error.
 */
import { translate } from "@/i18n/I18nIndex"
import { colors } from "@/theme/ThemeIndex"

const QUALITY = 0.8

const createButton = (text: string, style: Partial<CSSStyleDeclaration>) => {
  const button = document.createElement("button")
  button.type = "button"
  button.textContent = text
  // The caller's styles come last and win over the shared ones.
  Object.assign(button.style, {
    minHeight: "48px",
    padding: "0 24px",
    borderRadius: "24px",
    border: `1px solid ${colors.background}`,
    font: "16px RobotoFlex-Button",
    cursor: "pointer",
    ...style,
  })
  return button
}

const createDialog = () => {
  const dialog = document.createElement("dialog")
  const video = document.createElement("video")
  const shutter = createButton(translate("image-select.take-picture"), {
    background: colors.background,
    color: colors.textPrimary,
  })
  const cancel = createButton(translate("button.cancel"), {
    background: colors.transparent,
    color: colors.background,
  })
  const buttons = document.createElement("div")
  buttons.append(shutter, cancel)
  dialog.append(video, buttons)
  dialog.ariaLabel = translate("image-select.take-picture")

  // Browsers let a video start by itself when it is muted, and iPhones would play it in their own
  // full screen without `playsInline`.
  Object.assign(video, { autoplay: true, muted: true, playsInline: true })
  // As people know themselves from the mirror; the picture is the right way round.
  Object.assign(video.style, { flex: "1", minHeight: "0", width: "100%", transform: "scaleX(-1)" })
  Object.assign(buttons.style, {
    display: "flex",
    flexWrap: "wrap",
    justifyContent: "center",
    gap: "16px",
    padding: "24px 16px",
  })
  // Browsers cap the size of a modal dialog below that of the window, so the maximums have to be
  // set too.
  Object.assign(dialog.style, {
    display: "flex",
    flexDirection: "column",
    boxSizing: "border-box",
    width: "100vw",
    maxWidth: "100vw",
    height: "100dvh",
    maxHeight: "100dvh",
    border: "none",
    padding: "0",
    background: colors.backgroundDark,
  })
  return { dialog, video, shutter, cancel }
}

const capture = (video: HTMLVideoElement) => {
  // The size of the camera's frame, not of the element on the page.
  const canvas = new OffscreenCanvas(video.videoWidth, video.videoHeight)
  canvas.getContext("2d")?.drawImage(video, 0, 0)
  return canvas.convertToBlob({ type: "image/jpeg", quality: QUALITY })
}

/** Shows the front camera until the user takes a picture, or gives up. */
export const takePhoto = async () => {
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: "user" } })
  const { dialog, video, shutter, cancel } = createDialog()
  // `showModal` throws for a dialog that isn't in the page.
  document.body.append(dialog)
  try {
    video.srcObject = stream
    dialog.showModal()
    const isTaken = await new Promise<boolean>((resolve) => {
      // The width is 0 until the camera has delivered something. An empty canvas can't become a
      // picture, so a click that early counts as giving up.
      shutter.addEventListener("click", () => resolve(video.videoWidth > 0))
      cancel.addEventListener("click", () => resolve(false))
      dialog.addEventListener("cancel", () => resolve(false))
    })
    // Awaited here, so that the tracks are stopped only after the frame has been captured.
    return isTaken ? new File([await capture(video)], "", { type: "image/jpeg" }) : undefined
  } finally {
    // Removing the video wouldn't switch the camera off; its tracks have to be stopped.
    stream.getTracks().forEach((track) => track.stop())
    dialog.remove()
  }
}
