/*
 * Lays plain controls over a gallery page, touches one with a finger, then clicks the second with
 * a mouse, and compares the recorded clicks. The cases differ in what happens between the finger's
 * going down and its click: it moves, or the page redraws or covers what it touched. Controls and
 * listeners must be in place before the touch, since they act on its `pointerdown`.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"
import { touch } from "../support/touch"

const gallery = useGallery()

const getCentre = async (selector: string) => {
  const { x, y, width, height } = (await gallery.page.locator(selector).boundingBox())!
  return { x: x + width / 2, y: y + height / 2 }
}

/** Two buttons and a checkbox with its label, and a record of the clicks on them. */
const addControls = () => {
  const area = document.createElement("div")
  area.style = "position: fixed; inset: 0; z-index: 9999; background: white; font-size: 30px"
  area.innerHTML = `
    <p><span id="one" tabindex="0"><b>One</b></span> <span id="two" tabindex="0"><b>Two</b></span></p>
    <label><i>Three</i><input id="three" type="checkbox" /></label>`
  document.body.append(area)
  area.addEventListener("click", ({ target }) => {
    // Ids are added with a space between, so "one" and then "two" give "one two". A click on the
    // label's text has no id around it and adds nothing; the click that the browser passes on to
    // the checkbox adds "three".
    area.dataset.clicks = [area.dataset.clicks, (target as Element).closest("[id]")?.id].join(" ").trim()
  })
}

const drawAnew = () =>
  addEventListener("pointerdown", () => {
    const one = document.querySelector("#one")!
    // The copy keeps its id and children but is another node, so the finger lifts from an element
    // it never went down on.
    one.replaceWith(one.cloneNode(true))
  })
const cover = () =>
  addEventListener("pointerdown", () => {
    const backdrop = document.createElement("div")
    backdrop.id = "backdrop"
    backdrop.style = "position: absolute; inset: 0"
    // The mouse's press adds a second backdrop, but right after the paragraph and so beneath the
    // first. The mouse thus goes down and up on the same one, and a single "backdrop" is recorded.
    document.querySelector("p")!.after(backdrop)
  })

/** As Safari has its clicks. */
const hideTouches = () => {
  const { get } = Object.getOwnPropertyDescriptor(PointerEvent.prototype, "pointerType")!
  Object.defineProperty(PointerEvent.prototype, "pointerType", {
    get() {
      // Only clicks lose their pointer type; other pointer events still answer through the
      // browser's own getter.
      return this.type === "click" ? undefined : get!.call(this)
    },
  })
}

type Finger = {
  name: string
  touched: string
  movesBy?: number
  meanwhile?: () => void
  isHidden?: true
  clicks: string
}

// A mouse clicks the second button in the end, or what lies over it by then.
it.each<Finger>([
  { name: "a still finger", touched: "#one", clicks: "one two" },
  { name: "a finger that moves a little", touched: "#one", movesBy: 8, clicks: "one two" },
  { name: "a finger on a label", touched: "i", clicks: "three two" },
  { name: "a finger on what is drawn anew", touched: "#one", meanwhile: drawAnew, clicks: "one two" },
  { name: "a finger under what has opened", touched: "#one", meanwhile: cover, clicks: "backdrop" },
  {
    name: "such a finger, which the browser doesn't tell from a mouse,",
    ...{ touched: "#one", meanwhile: cover, isHidden: true, clicks: "backdrop" },
  },
])("$name clicks only what it has touched", async (finger) => {
  const { touched, movesBy = 0, meanwhile, isHidden, clicks } = finger
  const { page } = gallery
  await gallery.open("small-buttons")
  await page.evaluate(addControls)
  if (meanwhile) await page.evaluate(meanwhile)
  if (isHidden) await page.evaluate(hideTouches)

  const point = await getCentre(touched)
  const second = await getCentre("#two")
  await touch(page, [[point, { x: point.x + movesBy, y: point.y }]])
  // A mouse click right after the touch must still count, so whatever holds back a finger's stray
  // click may not swallow this one.
  await page.mouse.click(second.x, second.y)
  await eventually(async () =>
    expect(await page.locator("[data-clicks]").getAttribute("data-clicks")).toBe(clicks),
  )
})
