import type { controlOf } from "./Control"
import { eventually } from "./eventually"
import type { createFakeCamera } from "./fakeCamera"
import type { Picture } from "./takePicture"

type Door = {
  control: ReturnType<typeof controlOf>
  camera: ReturnType<typeof createFakeCamera>
  activityKey: string
}

/** Takes the code away as soon as it has been read: the scanner would go on reading it. */
export const scanTicket = async ({ control, camera, activityKey }: Door, picture: Picture) => {
  const countScans = async () =>
    (await control.requests(`/student-app/v3/activities/${activityKey}/consume-ticket`)).length
  const before = await countScans()
  camera.lookAt(picture)
  await eventually(async () => expect(await countScans()).toBeGreaterThan(before))
  camera.lookAway()
}
