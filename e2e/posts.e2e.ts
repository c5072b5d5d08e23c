/*
 * Covers posts and their comment threads: writing, editing, reacting, reporting, reading long
 * threads and getting over failed requests. app is the first student's page and app.control the
 * server, which can write in Otto's name, refuse a request or list those received. The helpers at
 * the top take a page where two students take part. Failures are set up before the press that
 * meets them, and what settles only after a while is checked inside eventually.
 */
import type { Page } from "playwright-core"

import { useApp } from "./support/app"
import { eventually } from "./support/eventually"
import { findOutOfReach } from "./support/findOutOfReach"
import { settle } from "./support/settle"
import { touch } from "./support/touch"

const app = useApp()
const { press } = app

const POSTS = "/student-app/v5/posts"
const HACKATHON_POST = "hackathon-prizes"
const HACKATHON_PATH = `/activityPost/hackathon/${HACKATHON_POST}`
const OTTO = { type: "user", key: "user-otto" } as const

const reply = async (page: Page, text: string) => {
  await page.getByPlaceholder("Comment on post").fill(text)
  await page.getByRole("button", { name: "Send", exact: true }).click()
}

/** A comment in the open thread. The feed beneath it shows a post's latest one as well. */
const comment = (page: Page, text: string) => page.getByText(text, { exact: true }).filter({ visible: true })

/** How far the list around a row can still scroll. */
const getDistanceToEnd = (row: Element) => {
  // Runs inside the page through evaluate, so it can use nothing from outside its own body. It
  // climbs from the row to the first ancestor that scrolls, or to the root element if there is
  // none.
  let list = row
  while (list.parentElement && !/auto|scroll/.test(getComputedStyle(list).overflowY))
    list = list.parentElement
  // Comes to 0 at the very end: a list 3000 high, seen through 700 and scrolled by 2300, has
  // nothing left.
  return list.scrollHeight - list.clientHeight - list.scrollTop
}

/** The button leaves as the end comes near. Rows that were drawn on the way may have put the end further off. */
const goTowardsEnd = () =>
  app
    .button("To the bottom")
    .click({ timeout: 1000 })
    .catch(() => {})

test("two students see each other's comments appear", async () => {
  await app.openSignedIn("ada@kivo.test", HACKATHON_PATH)
  const friend = await app.openOther()
  const other = friend.page
  // The path is opened before signing in, so the thread has to come up once the sign-in is done.
  await friend.open(HACKATHON_PATH)
  await friend.signIn("freja@kivo.test")
  // The friend's thread must be open before the first reply is sent. Otherwise that reply could
  // come with the first load and prove nothing about comments appearing.
  await other.getByPlaceholder("Comment on post").waitFor()

  await reply(app.page, "Is there a prize for the best soup?")
  await comment(other, "Is there a prize for the best soup?").waitFor()
  await reply(other, "There is a prize for the second best")
  await comment(app.page, "There is a prize for the second best").waitFor()
  // The writer's own comment must not show twice, once from sending it and once from the server.
  expect(await comment(app.page, "Is there a prize for the best soup?").count()).toBe(1)
})

test("a reply that the server doesn't take comes back into the field", async () => {
  await app.openSignedIn("ada@kivo.test", HACKATHON_PATH)
  await app.control.replyWith({ method: "POST", path: `${POSTS}/*/comments`, status: 500 })
  await reply(app.page, "Count me in")
  await app.alert("Something went wrong").waitFor()
  expect(await app.page.getByPlaceholder("Comment on post").inputValue()).toBe("Count me in")
})

test("a long reply that is refused while the next one is typed comes back once the field is empty", async () => {
  await app.openSignedIn("ada@kivo.test", HACKATHON_PATH)
  const field = app.page.getByPlaceholder("Comment on post")
  // 13 characters taken 70 times, less the last space, make 909. The trim matters because the
  // field is compared with exactly this text.
  const long = "Count me in! ".repeat(70).trim()
  const next = "And my friends. ".repeat(20).trim()
  const refuseWhileTyping = async () => {
    await app.control.replyWith({
      method: "POST",
      path: `${POSTS}/*/comments`,
      status: 500,
      delayMs: 500,
    })
    // Waiting starts before Send so that the refusal can't slip by. Its delay of half a second
    // leaves room to type the next text first.
    const refusal = app.page.waitForResponse((response) => response.status() === 500)
    await press("Send")
    await field.fill(next)
    await refusal
    await app.page.waitForTimeout(1500) // It would have come back by then.
    expect(await field.inputValue()).toBe(next)
  }

  await field.fill(long)
  await refuseWhileTyping()
  // Emptying the field by hand is the first way to get the refused text back. In the second round
  // the field is emptied by sending what was typed, and both the return of the long text and the
  // arrival of the short one are checked.
  await field.fill("")
  await eventually(async () => expect(await field.inputValue()).toBe(long))
  await refuseWhileTyping()
  await press("Send")
  await eventually(async () => expect(await field.inputValue()).toBe(long))
  await comment(app.page, next).waitFor()
})

test("a student follows a thread, leaves it, and reports the post", async () => {
  await app.openSignedIn("ada@kivo.test", HACKATHON_PATH)
  const change = (name: string) => app.control.requests(`${POSTS}/${HACKATHON_POST}/${name}`)
  const bell = app.button("Notifications")

  await bell.click()
  await eventually(async () => expect(await change("subscribe")).toHaveLength(1))
  // After a reload the page has forgotten the press, so the menu can offer to disable
  // notifications only if the subscription was kept.
  await app.page.reload()
  await press("Menu")
  await press("Disable notifications")
  await eventually(async () => expect(await change("unsubscribe")).toHaveLength(1))

  await press("Menu")
  await press("Report content")
  await app.text("Report sent").waitFor()
  expect(await change("flag")).toHaveLength(1)
})

test("a press elsewhere and Escape close the choice of reactions", async () => {
  const { page } = app
  await app.openSignedIn("ada@kivo.test", HACKATHON_PATH)
  const thumb = app.button("Thumbs up")
  const choice = page.getByRole("radio", { name: "Fire" })
  const open = async () => {
    // Holding the button for half a second opens the choice, where a short click would not do.
    await thumb.click({ delay: 500 })
    await choice.waitFor()
  }

  await open()
  await page.keyboard.press("Escape")
  await choice.waitFor({ state: "detached" })
  await open()
  await page.getByPlaceholder("Comment on post").click()
  await choice.waitFor({ state: "detached" })
  await open()
  await choice.click()
  await app.button("Fire").waitFor()
})

test("what a finger opens by holding stays open as it is lifted, and a tap beside it closes it", async () => {
  const { page } = app
  await app.openSignedIn("ada@kivo.test", "/departmentPost/formula-fyris/name-the-car")
  await page.reload() // The first touch of a page counts, too.
  const message = comment(page, "Sparky")
  await message.waitFor()
  const { x, y, height } = (await message.boundingBox())!
  // Ten pixels in from the left edge and halfway down: a message at x 20, y 300 and 24 high is
  // touched at 30, 312.
  const middle = { x: x + 10, y: y + height / 2 }
  const copy = app.button("Copy reply")

  for (const rest of [600, 350, 200]) {
    await touch(page, [[middle, middle]], rest)
    await copy.waitFor()
    // waitFor is content as soon as the button appears. Only after the page has settled does it
    // show whether lifting the finger closed it again.
    await settle(page)
    expect(await copy.isVisible()).toBe(true)
    await page.touchscreen.tap(middle.x, 50)
    // The next round needs it gone, or it would find the button of this one and pass without
    // opening anything.
    await copy.waitFor({ state: "detached" })
  }

  // The choice opens over the edge of its button's touch area.
  const thumb = (await page
    .getByRole("button", { name: "Thumbs up" })
    .filter({ visible: true })
    .nth(1)
    .boundingBox())!
  // Lies 2 pixels inside the right edge but 3 above the top. For a button at x 20, y 400 and 40
  // wide that is 58, 397: outside its box, yet still meant to count as a touch of it.
  const edge = { x: thumb.x + thumb.width - 2, y: thumb.y - 3 }
  await touch(page, [[edge, edge]], 200)
  const choice = page.getByRole("radio", { name: "Fire" })
  await choice.waitFor()
  await choice.tap()
  await app.button("Fire").waitFor()
})

test("a long thread loads to its end, and stays where it is read while others write", async () => {
  for (let number = 1; number <= 60; number++)
    await app.control.writeComment({ actor: OTTO, postKey: HACKATHON_POST, message: `Idea number ${number}` })
  await app.openSignedIn("ada@kivo.test", HACKATHON_PATH)
  await comment(app.page, "Idea number 1").waitFor()

  const last = comment(app.page, "Idea number 60")
  // One press may reach only the end of what is loaded so far, so it is repeated until the last
  // comment is in view.
  await eventually(async () => {
    await press("To the bottom")
    expect(await last.isVisible()).toBe(true)
  })
  await eventually(async () => {
    await goTowardsEnd()
    // Scroll positions can be fractions of a pixel, so anything below 1 counts as the end.
    expect(await last.evaluate(getDistanceToEnd)).toBeLessThan(1)
  })
  const shown = comment(app.page, "Idea number 55")
  const place = await shown.boundingBox()
  await app.control.writeComment({ actor: OTTO, postKey: HACKATHON_POST, message: "One more thing" })
  // The new comment lies below what is in view, so it is enough that it is in the page. Only then
  // does comparing places mean anything, since before that nothing could have pushed the rows.
  await app.page.getByText("One more thing").last().waitFor({ state: "attached" })
  expect(await shown.boundingBox()).toEqual(place)
})

test("a long thread whose rest can't be loaded says so at its end, and goes on at the next try", async () => {
  for (let number = 1; number <= 60; number++)
    await app.control.writeComment({ actor: OTTO, postKey: HACKATHON_POST, message: `Idea number ${number}` })
  // Later only the rest comes: the thread's own look for news would bring it before the press.
  let isRestServed = false
  // At first a request with lastPostCommentKey compares true with false and is aborted, while the
  // one for the start of the thread goes through. Once isRestServed is true it is the other way
  // round.
  await app.page.route(/\/comments\?/, (route) =>
    route.request().url().includes("lastPostCommentKey") === isRestServed ? route.continue() : route.abort(),
  )
  await app.openSignedIn("ada@kivo.test", HACKATHON_PATH)
  await comment(app.page, "Idea number 1").waitFor()
  await eventually(async () => {
    await goTowardsEnd()
    expect(await app.alert("Something went wrong").isVisible()).toBe(true)
  })
  // Has to change before the press, or the new try would be aborted like the one before.
  isRestServed = true
  // Scrolling to the button may try again as well, and take it away.
  await app
    .button("Refresh")
    .click({ timeout: 5000 })
    .catch(() => {})
  // Needn't be in view, since the rest is added below where the reader is.
  await comment(app.page, "Idea number 60").waitFor({ state: "attached" })
  await eventually(async () => expect(await app.button("Refresh").count()).toBe(0))
})

test("what floats over a department's thread keeps clear of the tab bar", async () => {
  await app.openSignedIn("ada@kivo.test", "/departmentPost/formula-fyris/name-the-car")
  await app.text("Blixten").click({ delay: 1500 })
  await press("Report content")
  // A click fails if something else covers its target, so clicking the notice checks that it lies
  // free. The press on the next line does the same for the button.
  await app.text("Report sent").click()
  await press("To the bottom")
})

test("a post that can't be loaded says so, and loads at the next try", async () => {
  await app.control.replyWith({ method: "GET", path: `${POSTS}/*`, status: 404 })
  await app.openSignedIn("ada@kivo.test", "/companyPost/nordljus-energi/nordljus-visit")
  await app.heading("Company post").waitFor()
  await app.alert("Something went wrong").waitFor()
  await press("Refresh")
  await app.text(/^Last week thirty students/).waitFor()
  // The post has loaded by now, so the missing field means that a company's post takes no comments
  // here, not that it is still to come.
  expect(await app.page.getByPlaceholder("Comment on post").count()).toBe(0)
})

test("an event's posts that can't be loaded come at the next try", async () => {
  const path = "/student-app/v5/activities/hackathon/posts"
  await app.control.replyWith({ method: "GET", path, status: 404 })
  await app.openSignedIn("ada@kivo.test", "/activityDetail/hackathon")
  await app.alert("Something went wrong").waitFor()
  await press("Refresh")
  await app.heading("Posts").waitFor()
  expect(await app.button("Refresh").count()).toBe(0)
})

test("a student writes to an event and changes it, and a refusal costs no text", async () => {
  const { page, control } = app
  // Looked up anew at each call, as the field in use changes from the event's post to the edited
  // one and then to a reply. The last visible one is taken.
  const text = () => page.getByRole("textbox").filter({ visible: true }).last()
  await app.openSignedIn("ada@kivo.test", "/activityDetail/hackathon")
  await press("Create event post")
  await text().fill("Who brings the soup?")
  await press("Back")
  await press("Create event post")
  await eventually(async () => expect(await text().inputValue()).toBe("Who brings the soup?"))
  await control.replyWith({ method: "POST", path: POSTS, status: 500 })
  await press("Send")
  await app.alert("Something went wrong").waitFor()
  await control.replyWith({ method: "POST", path: POSTS, status: 500, delayMs: 300 })
  // The refused Send above is still in the log and would make the count 2.
  await control.forgetRequests()
  // The answer takes 300 ms, so the second click falls while the first post is under way and must
  // not send another.
  await app.button("Send").dblclick()
  await eventually(async () => expect(await control.requests(POSTS)).toHaveLength(1))
  expect(await text().inputValue()).toBe("Who brings the soup?")
  await text().fill("Who brings a soup?") // Once the answer is there.

  await control.replyWith({ method: "POST", path: POSTS, status: 500, delayMs: 300 })
  // endsWith leaves out requests for comments, whose paths go on after POSTS. Here the refusal
  // arrives when the form is already closed, and the text must still be there when it opens again.
  const refusal = page.waitForResponse((response) => response.url().endsWith(POSTS) && !response.ok())
  await press("Send")
  await press("Back")
  await refusal
  await press("Create event post")
  await eventually(async () => expect(await text().inputValue()).toBe("Who brings a soup?"))
  await press("Send")

  await press("Ada Lindqvist: Who brings a soup?")
  await press("Menu")
  await press("Edit post")
  await text().fill("Who brings the spoons?")
  await press("Send")
  await page.getByText("Who brings the spoons?").last().waitFor()

  await reply(page, "I have some")
  const answer = page.getByText("I have some").last()
  await control.replyWith({ method: "PATCH", path: `${POSTS}/*/comments/*`, status: 500 })
  for (const start of ["I have some", "I have eight"]) {
    await answer.click({ delay: 800 })
    await press("Edit reply")
    await eventually(async () => expect(await text().inputValue()).toBe(start))
    await text().fill("I have eight")
    await press("Send")
    if (start === "I have some") await app.alert("Failed to edit reply").waitFor()
  }
  await app.text("I have eight (edited)").waitFor()
})

test("a post's images open one by one and all together, and lead back", async () => {
  const { page } = app
  await app.openSignedIn("ada@kivo.test", "/activityPost/club-night/club-night-line-up")
  const shown = async (position: number) => {
    const image = page.getByRole("img", { name: "Image", exact: true }).nth(position)
    // An image with its left edge at 0 is the one in view. It is asked repeatedly because it may
    // still be sliding there; positions count from 0, so shown(1) is the second image.
    await eventually(async () => expect((await image.boundingBox())?.x).toBe(0))
  }
  await press("Image 2 of 3")
  await shown(1)
  await press("All images")
  await press("Image 3 of 3")
  // The first Back leaves the third image for the overview, the second leads to the image that the
  // overview was opened from, still the second one.
  await press("Back")
  await press("Back")
  await shown(1)
  await press("Back")
  await page.getByPlaceholder("Comment on post").waitFor()
})

test("a narrow screen has room for all reactions to a comment", async () => {
  // Set before the app opens, so that the page is laid out narrow from the start.
  await app.page.setViewportSize({ width: 320, height: 640 })
  await app.openSignedIn("ada@kivo.test", "/departmentPost/formula-fyris/name-the-car")
  await comment(app.page, "Sparky").waitFor()
  await app.page
    .getByRole("button", { name: "Thumbs up" })
    .filter({ visible: true })
    .nth(1)
    .click({ delay: 800 })
  await app.page.getByRole("radio").last().waitFor()
  // An empty list means that nothing was found out of reach while the reactions are open.
  expect(await findOutOfReach(app.page)).toEqual([])
})

test("a line parts the posts of a list, also those without reactions", async () => {
  const department = { type: "department", key: "datasektionen-fyris" } as const
  const write = (message: string) => app.control.writePost({ actor: department, target: department, message })
  // The later post stands above the earlier one, so "Soup at eight" is measured as the first of
  // the two.
  await write("Soup at noon")
  await write("Soup at eight")
  await app.openSignedIn("ada@kivo.test", `/department/${department.key}`)
  // The function runs in the page, where the test's variables don't exist, so the key is handed
  // over as an argument.
  await app.page.evaluate(
    (departmentKey) => window.kivo.navigation?.navigate("departmentPosts", { departmentKey }),
    department.key,
  )
  const measure = async (message: string) => (await app.button(`Datasektionen: ${message}`).boundingBox())!
  await app.button("Datasektionen: Soup at noon").waitFor()
  await eventually(async () => {
    const first = await measure("Soup at eight")
    const second = await measure("Soup at noon")
    // The gap between the lower edge of one post and the upper edge of the next: with the first at
    // y 100 and 80 high, the second has to start at 181 or below.
    expect(second.y - first.y - first.height).toBeGreaterThanOrEqual(1)
  })
})
