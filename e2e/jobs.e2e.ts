/*
 * Follows a student through job pages against a backend whose replies the tests can set, and
 * checks both what the screen shows and which requests the app has sent. Replies are set before
 * the step that asks for them, and those for one path are used up in the order they were given.
 */
import { jobDto } from "../app/services/api/job/jobDto.fixture"
import { useApp } from "./support/app"
import { eventually } from "./support/eventually"

const app = useApp()
const { button, heading, press } = app

const JOBS = "/student-app/v4/jobs"
/**
 * The link carries the keys of the jobs as a JSON list, encoded to fit into a single part of the
 * path.
 */
const LINK = `/jobs/${encodeURIComponent(JSON.stringify(["turbine-summer", "staircase"]))}`

/** What the student's app has told the server of a job. */
const actionsOn = async (jobKey: string) =>
  (await app.control.requests(`${JOBS}/${jobKey}/interact`)).map(({ body }) => body)

test("a student saves a job of a list, and looks at what is left of one that has been taken down", async () => {
  await app.openSignedIn("ada@kivo.test", LINK)
  // Only the first request for the job fails, so that Refresh has something to recover from.
  await app.control.replyWith({ method: "GET", path: `${JOBS}/turbine-summer`, status: 400 })
  await press(/^Summer on the turbines/)
  await press("Refresh")
  await button("View more and apply").waitFor()
  await heading("Qualifications").waitFor()
  await press("Save job")
  await eventually(async () => {
    const [save] = await app.control.requests(`${JOBS}/save`)
    expect(save?.body).toEqual({ jobKeys: ["turbine-summer"] })
    // The order counts: opening the job must be told before saving it.
    expect(await actionsOn("turbine-summer")).toEqual([{ action: "click" }, { action: "save" }])
  })

  await press("Back")
  // A 404 must lead to a screen that says the job is gone and offers the way back, unlike the 400
  // above, which could be tried again.
  await app.control.replyWith({ method: "GET", path: `${JOBS}/staircase`, status: 404 })
  await press(/^Architecture internship/)
  await heading("Back to the job list").waitFor()
  await app.text("This job is no longer available").waitFor()
})

test("a company's jobs come page by page", async () => {
  const path = "/student-app/v5/companies/nordljus-energi/jobs"
  const company = { companyKey: "nordljus-energi", name: "Nordljus Energi", logo: jobDto("").company.logo }
  const jobs = Array.from({ length: 25 }, (_, index) => jobDto(`Job ${index + 1}`, { company }))
  // Each reply starts again from the first job and is longer than the last, since the app asks for
  // a higher limit instead of a next page.
  for (const count of [4, 20, 25]) {
    await app.control.replyWith({ method: "GET", path, body: jobs.slice(0, count) })
  }
  await app.openSignedIn("ada@kivo.test", "/company/nordljus-energi")
  await button(/^Job 1,/).waitFor()
  // Two levels up from the heading lies the part that also holds its button, which keeps other
  // "View all" buttons out.
  const section = heading("Currently recruiting").locator("../..")
  await section.getByRole("button", { name: "View all" }).click()
  await heading("Job listings").waitFor()

  await app.page.mouse.move(200, 500)
  await eventually(async () => {
    await app.page.mouse.wheel(0, 2000)
    expect(await button(/^Job 25,/).count()).toBe(1)
  })
  // The third request asks for 40 and gets 25. As that is fewer than asked for, the list is at its
  // end and no fourth request may follow.
  const limits = (await app.control.requests(path)).map(({ query }) => query.limit)
  expect(limits).toEqual(["4", "20", "40"])
})
