/*
 * Drives maps by mouse, touch and keyboard, and judges the result by where markers stand, by what
 * the page writes into its test elements and by the brightness of a picture. Markers serve as
 * rulers: the place of one tells how far the map has moved, the distance between two how far it
 * has zoomed. Moves take time, so checks on them sit in `eventually`, and pauses keep one gesture
 * from running into the next.
 */
import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"
import { takePicture } from "../support/takePicture"
import { touch } from "../support/touch"

const gallery = useGallery()
const marker = (name: string) => gallery.page.getByRole("button", { name, exact: true })
const textOf = (id: string) => gallery.page.getByTestId(id).textContent()

describe("a map with many markers", () => {
  beforeEach(async () => {
    await gallery.open("maps")
    await marker("9 places").waitFor()
  })

  it("zooms into a pressed group, and tells which markers that brings into view", async () => {
    await marker("9 places").click()
    await marker("Fjord Energy").waitFor()
    // Both sides are sorted because the order of the changes doesn't matter. A plus stands before
    // a marker that has come into view, a minus before one that has left it.
    await eventually(async () =>
      expect((await textOf("changes"))!.split(" ").sort()).toEqual(
        ["+solna", "+nacka", "-vasteras", "-orebro", "-norrkoping"].sort(),
      ),
    )
  })

  it("moves and zooms by fingers and by the keyboard", async () => {
    const place = async (name: string) => (await marker(name).boundingBox())!.x
    const look = async () => {
      const x = await place("Närke Foods")
      // Moving the map shifts both markers alike, so a change in their distance comes from zooming
      // alone.
      return { x, distance: (await place("Mälardalen Robotics and Automation")) - x }
    }
    const changesTo = (check: (now: Awaited<ReturnType<typeof look>>) => void) =>
      eventually(async () => check(await look()))
    const at = (x: number) => ({ x, y: 200 })

    const start = await look()
    // The finger goes 80 points to the right, and the marker has to follow by more than 70.
    await touch(gallery.page, [[at(100), at(180)]])
    await changesTo(({ x }) => expect(x).toBeGreaterThan(start.x + 70))

    // The fingers start 80 points apart and end 120 apart, a factor of 1.5, of which the check
    // asks for 1.2.
    await touch(gallery.page, [
      [at(180), at(160)],
      [at(260), at(280)],
    ])
    await changesTo(({ distance }) => expect(distance).toBeGreaterThan(start.distance * 1.2))
    await gallery.page.waitForTimeout(500) // no key counts while the map still zooms
    const zoomed = await look()

    await gallery.page.getByRole("region", { name: "Map" }).first().focus()
    await gallery.page.keyboard.press("-")
    await changesTo(({ distance }) => expect(distance).toBeLessThan(zoomed.distance * 0.6))
    await gallery.page.waitForTimeout(500)
    const left = await look()
    // `left` stays the reference over all attempts, so the shift of several presses may add up to
    // the 50 points.
    await eventually(async () => {
      await gallery.page.keyboard.press("ArrowLeft") // again while a busy machine still zooms
      await gallery.page.waitForTimeout(300)
      expect((await look()).x).toBeGreaterThan(left.x + 50)
    })
  })

  it("goes along with a mouse that drags it", async () => {
    const { mouse } = gallery.page
    const place = async () => (await marker("Närke Foods").boundingBox())!
    const start = await place()
    await mouse.move(100, 200)
    await mouse.down()
    await mouse.move(180, 200, { steps: 5 })
    await eventually(async () => {
      const { x, y } = await place()
      // The 80 points of the drag are taken off first. What remains is the marker's distance from
      // where the mouse should have brought it, in whichever direction.
      expect(Math.hypot(x - start.x - 80, y - start.y)).toBeLessThan(5)
    })
    await mouse.up()
  })

  it("shows the name of a pressed dot until the map is pressed", async () => {
    const name = marker("Närke Foods").getByText("Närke Foods")
    await marker("Närke Foods").press("Enter")
    await name.waitFor()
    // A press on a marker must not also count as one on the map beneath it.
    expect(await textOf("log")).not.toContain("pressed the map")
    await gallery.page.mouse.click(100, 60)
    await name.waitFor({ state: "detached" })
  })
})

it("draws streets over the background as soon as they can be loaded, and names their source", async () => {
  const { page } = gallery
  const tiles = "**/map-tiles/**"
  const black =
    '<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256"><rect width="256" height="256"/></svg>'
  const map = page.getByRole("region", { name: "Map" }).first()
  // The share of nearly black pixels tells whether tiles are drawn: below 0.1 with the background
  // alone, above 0.8 once the black tiles cover it.
  const darkShare = async () => {
    const { pixels } = await takePicture(map)
    return pixels.filter((brightness) => brightness < 20).length / pixels.length
  }

  // The wait starts before the page opens, since a response that came earlier would be missed.
  const failed = page.waitForResponse(tiles)
  await page.route(tiles, (route) => route.fulfill({ status: 503 }))
  await gallery.open("maps")
  await failed
  await map.getByText("Stockholm").waitFor()
  expect(await darkShare()).toBeLessThan(0.1)

  // Playwright asks the newest matching route first, so this one takes over from the 503 above.
  await page.route(tiles, (route) => route.fulfill({ contentType: "image/svg+xml", body: black }))
  // Going offline and back makes the browser fire its `online` event, so the tiles have a cue to
  // load again without the page being reopened.
  await page.context().setOffline(true)
  await page.context().setOffline(false)
  await eventually(async () => expect(await darkShare()).toBeGreaterThan(0.8))
  await map.getByRole("link", { name: "© OpenStreetMap" }).waitFor()
})

describe("areas drawn on a map", () => {
  // The page writes `null` when no area is left. The type leaves that out, but the last check
  // relies on it.
  const areas = async () =>
    JSON.parse((await textOf("areas"))!) as { latitude: number; longitude: number }[][]
  const drag = async (...points: [x: number, y: number][]) => {
    const { mouse } = gallery.page
    await mouse.move(...points[0]!)
    await mouse.down()
    for (const [x, y] of points.slice(1)) await mouse.move(x, y, { steps: 5 })
    await mouse.up()
  }
  const press = (text: string) => gallery.page.getByRole("button", { name: text }).click()

  it("become closed rings on the ground beneath the stroke, and go one by one", async () => {
    await gallery.open("map-areas")
    await gallery.page.getByText("Stockholm").waitFor()

    await press("Draw")
    // The stroke follows three sides of a square, and its ends stay 100 points apart. Closing the
    // ring is up to the page.
    await drag([150, 300], [250, 300], [250, 400], [150, 400])
    await press("Draw")
    await drag([100, 500], [150, 500], [150, 550])
    await eventually(async () => expect(await areas()).toHaveLength(2))

    const [first] = await areas()
    expect(first!.at(-1)).toEqual(first![0])
    // 16.5 * 100 / 390 is about 4.2 degrees, and a precision of 0 lets the result differ by less
    // than 0.5.
    const longitudes = first!.map(({ longitude }) => longitude)
    // 100 of the 390 points that show about 16.5 degrees
    expect(Math.max(...longitudes) - Math.min(...longitudes)).toBeCloseTo((16.5 * 100) / 390, 0)

    const button = gallery.page.getByRole("button", { name: "Delete area" })
    const before = (await button.first().boundingBox())!
    // Without a press on Draw before it, a drag moves the map. It goes 50 points to the right, and
    // the button of the area must follow by more than 40.
    await drag([60, 650], [110, 650])
    await eventually(async () =>
      expect((await button.first().boundingBox())!.x).toBeGreaterThan(before.x + 40),
    )

    await button.first().click()
    await eventually(async () => expect(await areas()).toHaveLength(1))
    await button.first().click()
    await eventually(async () => expect(await areas()).toBeNull())
  })
})
