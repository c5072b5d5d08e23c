import type { CameraPermission, CameraPermissions } from "./contract"

const GRANTED: CameraPermission = { granted: true, canAskAgain: true, status: "granted" }
const UNDETERMINED: CameraPermission = { granted: false, canAskAgain: true, status: "undetermined" }
/** Refused this once, or no camera there: asking again may help. */
const REFUSED: CameraPermission = { granted: false, canAskAgain: true, status: "denied" }
const BLOCKED: CameraPermission = { granted: false, canAskAgain: false, status: "denied" }

/** Nothing where the browser can't say. */
const query = async () => {
  try {
    return await navigator.permissions.query({ name: "camera" })
  } catch {
    return undefined
  }
}

const read = async () => {
  // Pages that came over plain HTTP have no media devices at all.
  const devices = (await navigator.mediaDevices?.enumerateDevices()) ?? []
  const cameras = devices.filter(({ kind }) => kind === "videoinput")
  if (cameras.length === 0) return REFUSED

  const state = (await query())?.state
  if (state === "denied") return BLOCKED
  // Browsers name the devices only to pages that may use them.
  return state === "granted" || cameras.some(({ label }) => label) ? GRANTED : UNDETERMINED
}

const request = async () => {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video: true })
    stream.getTracks().forEach((track) => track.stop())
    return GRANTED
  } catch {
    return (await query())?.state === "denied" ? BLOCKED : REFUSED
  }
}

export const cameraPermissions: CameraPermissions = {
  read,
  request,
  onChange: (listener) => {
    const changes = new AbortController()
    const { signal } = changes
    navigator.mediaDevices?.addEventListener("devicechange", listener, { signal })
    void query().then((permission) => permission?.addEventListener("change", listener, { signal }))
    return () => changes.abort()
  },
}
