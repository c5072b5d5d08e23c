import { start } from "../scripts/run.mjs"

/** A built app with a local backend. For the whole app that is the build of the browser tests, which knows it. */
export const startApp = async (folder = "dist/test") => {
  const backend = start(
    process.execPath,
    ["--import", "tsx", "backend/main.ts", "--port", "0", "--web", folder],
    {},
    { stdio: ["ignore", "pipe", "inherit"] },
  )
  const url = await new Promise((resolve, reject) => {
    backend.stdout.on("data", (data) => {
      const [address] = /http:\S+/.exec(data) ?? []
      if (address) resolve(address)
    })
    backend.on("exit", () => reject(new Error("The local backend did not start")))
  })
  return { url, close: () => backend.kill() }
}

/** Opens the app and fills in the sign-in, and gives what sends it. */
export const prepareSignIn = async (page, url) => {
  await page.goto(url)
  const button = page.getByRole("button", { name: "Sign in" })
  await button.click()
  await page.getByLabel("Email address", { exact: true }).fill("ada@kivo.test")
  await page.getByLabel("Password", { exact: true }).fill("kivo-sample")
  return () => button.click()
}

/** A row of the home feed's first page. */
export const FIRST_ROW = "Summer on the turbines"

export const signIn = async (page, url) => {
  const send = await prepareSignIn(page, url)
  await send()
  await page.getByText(FIRST_ROW).first().waitFor()
}
