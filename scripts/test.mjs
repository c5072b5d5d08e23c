/*
 * Runs the project's checks in two stages, the browser tests last.
 */
import { installBrowser } from "./browser.mjs"
import { installPackages } from "./install.mjs"
import { main, run } from "./run.mjs"
import { runSideBySide } from "./runSideBySide.mjs"

const step = (title) => console.log(`\n== ${title}`)

main(async () => {
  await installPackages()
  await installBrowser()
  // A failure here is only printed and the run goes on, while one in the line above ends the
  // script.
  await installBrowser("firefox").catch(({ message }) => console.log(message))

  step("Types, lint, unit tests and builds, side by side; each reports when it ends")
  // Throws when a command has failed, so the browser tests start only after all of these pass.
  await runSideBySide({
    Types: ["npm", "run", "typecheck"],
    Lint: ["npm", "run", "lint"],
    "Unit and component tests": ["npm", "run", "unit", "--", "--maxWorkers=50%"],
    "Build of the app": ["node", "scripts/buildWeb.mjs", "--test"],
    "Build of the gallery": ["node", "scripts/buildWeb.mjs", "--gallery"],
  })

  step("Browser tests")
  await run("npx", ["jest", "--config", "e2e/jest.config.js"])
})
