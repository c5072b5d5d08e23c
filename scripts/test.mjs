import { installBrowser } from "./browser.mjs"
import { installPackages } from "./install.mjs"
import { main, run } from "./run.mjs"

const step = (title) => console.log(`\n== ${title}`)

main(async () => {
  await installPackages()

  step("Types")
  await run("npx", ["tsc", "--noEmit"])

  step("Lint")
  await run("npx", ["eslint", ".", "--max-warnings", "0"])

  step("Unit and component tests")
  await run("npx", ["jest"])

  step("Browser tests")
  await installBrowser()
  const { buildForTests } = await import("./buildWeb.mjs")
  await buildForTests()
  await run("npx", ["jest", "--config", "e2e/jest.config.js"])
})
