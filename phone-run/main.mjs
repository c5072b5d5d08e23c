import { installPackages } from "../scripts/install.mjs"
import { main } from "../scripts/run.mjs"
import { runSideBySide } from "../scripts/runSideBySide.mjs"

const play = (platform, build) => [process.execPath, "--import", "tsx", "phone-run/play.ts", platform, build]

/** Runs what phones run, the whole of the app's JavaScript, with stand-ins for everything native. */
main(async () => {
  await installPackages()
  await runSideBySide({
    "Android, development build": play("android", "development"),
    "Android, release": play("android", "release"),
    "iOS, development build": play("ios", "development"),
    "iOS, release": play("ios", "release"),
  })
})
