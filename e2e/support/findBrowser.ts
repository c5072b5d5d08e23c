import { execFileSync } from "node:child_process"
import { join } from "node:path"

/** Asks the script that also installs the browsers, so that both mean the same ones. Nothing where there is none. */
export const findBrowser = (name: "chromium" | "firefox") => {
  const script = join(__dirname, "../../scripts/browser.mjs")
  const code = `import(${JSON.stringify(script)}).then(({ findBrowser }) => console.log(findBrowser("${name}") ?? ""))`
  return execFileSync(process.execPath, ["--input-type=module", "-e", code]).toString().trim()
}
