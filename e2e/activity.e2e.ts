/*
 * Drives the page of one event in a browser, from the link that opens it to the calendar file it
 * hands over, and then through failed loads and a failed question. Each test signs in anew, acts
 * through the page, and judges the outcome by what the page shows or by the requests that
 * `app.control` reports. A refusal is set up with `replyWith` before the press whose request
 * should meet it.
 */
import { readFile } from "node:fs/promises"

import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { heading, press } = app

const ACTIVITY = "/student-app/v3/activities/activity/club-night"
const QUESTIONS = `${ACTIVITY}/questions`

test("a student finds an event by its link, saves and shares it, and takes it into a calendar", async () => {
  // An init script runs ahead of the page's own scripts, so it has to be added before
  // `openSignedIn`. It puts the shared text into the title, where the test can read it.
  await app.page.addInitScript(() => {
    navigator.share = (content) => {
      document.title = content?.text ?? ""
      return Promise.resolve()
    }
  })
  await app.openSignedIn("ada@kivo.test", "/activityDetail/club-night")
  await heading("Klubbkväll på Kajplats").waitFor()

  await press("Save event")
  await eventually(async () => {
    expect(await app.control.requests(`${ACTIVITY}/save`)).toMatchObject([{ method: "POST" }])
  })
  await press("Share event")
  await eventually(async () => expect(await app.page.title()).toContain("Check out this event in Kivo: http"))

  await app.text("Add to calendar").click()
  // The wait starts before the press, because a download that began earlier would be missed.
  const download = app.page.waitForEvent("download")
  await press("Download as a calendar file")
  const file = await readFile(await (await download).path(), "utf8")
  expect(file).toContain("SUMMARY:Klubbkväll på Kajplats\r\n")
  await app.text(/^Your calendar file has been downloaded/).waitFor()
})

test("two quick presses on Share copy the link, where there is no share sheet, and say so once", async () => {
  await app.openSignedIn("ada@kivo.test", "/activityDetail/club-night")
  const share = app.button("Share event")
  await share.waitFor()
  // Both clicks happen in one go inside the page, so no reply or later task can come between them.
  await share.evaluate((button: HTMLElement) => [button, button].forEach((pressed) => pressed.click()))
  const message = app.page.getByRole("alertdialog")
  await message.getByRole("button", { name: "OK" }).click()
  // A second message would need time to appear, so a count taken at once would prove nothing.
  await app.page.waitForTimeout(500)
  expect(await message.count()).toBe(0)
})

test("an event that opens from a list, and whose details then fail to load, can be asked for again", async () => {
  await app.openSignedIn()
  await app.tab("Events").click()
  await app.control.replyWith({ method: "GET", path: ACTIVITY, status: 400, times: 2 })
  await app.button(/^Klubbkväll på Kajplats/).click()
  await press("Refresh")
  await app.button("Buy").waitFor()
  await app.button("Refresh").waitFor({ state: "hidden" })
})

test("a question that could not be sent stays, and goes out once with the next press", async () => {
  await app.openSignedIn("ada@kivo.test", "/activityDetail/club-night")
  await app.text("Ask a question").click()
  await press("Ask a question")
  await app.control.replyWith({ method: "POST", path: QUESTIONS, status: 400 })
  await app.field("Type your question here...").fill(" When does the last bus leave? ")
  await press("Send")
  await app.alert("Something went wrong").waitFor()

  await press("Retry")
  await app.text("Your question has been sent").waitFor()
  await press("When does the last bus leave?")
  await app.text("Answer pending...").waitFor()
  const bodies = (await app.control.requests(QUESTIONS)).map(({ body }) => body)
  // The refused request counts as well: one from "Send" and one from "Retry", both without the
  // outer spaces. A third would break the equality.
  expect(bodies).toEqual(Array(2).fill({ question: "When does the last bus leave?" }))
})
