/*
 * Goes through a pager by button and by swipe, forwards and back, and follows it by two texts: the
 * note, which names the page reached, and the label of its only button.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"
import { touch } from "../support/touch"

const gallery = useGallery()

const note = () => gallery.page.getByTestId("note").textContent()
const label = () => gallery.page.getByRole("button").innerText()
const reach = (text: string) => eventually(async () => expect(await note()).toBe(text))
const swipe = (from: number, to: number) =>
  touch(gallery.page, [
    [
      { x: from, y: 300 },
      { x: to, y: 300 },
    ],
  ])

it("turns its pages by button and by swipe, and tells the last one at once", async () => {
  await gallery.open("pagers")
  await gallery.page.getByText("Next").click()
  await reach("page 1")
  await swipe(330, 60)
  await reach("page 2")

  await gallery.page.getByText("Next").click()
  // Read at once, before the note is awaited: the label must change when the turn begins, not when
  // it ends.
  expect(await label()).toBe("Get started")
  await reach("page 3")
  expect(await label()).toBe("Get started")

  // A swipe to the right goes back a page.
  await swipe(60, 330)
  await reach("page 2")
  expect(await label()).toBe("Next")
  await swipe(330, 60)
  await reach("page 3")
  await gallery.page.getByText("Get started").click()
  await reach("complete")
})
