import { execFileSync } from "node:child_process"
import { join } from "node:path"

/** Asks the script that also installs the browser, so that both mean the same one. */
export const findBrowser = () => {
  const script = join(__dirname, "../../scripts/browser.mjs")
  const code = `import(${JSON.stringify(script)}).then(({ findBrowser }) => console.log(findBrowser() ?? ""))`
  const path = execFileSync(process.execPath, ["--input-type=module", "-e", code]).toString().trim()
  if (!path) throw new Error("No Chromium or Chrome found on the PATH")
  return path
}
