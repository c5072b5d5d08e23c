import { eventually } from "../support/eventually"
import { useGallery } from "../support/gallery"

const gallery = useGallery()

/** Speaks as the video site's player does, and plays for a moment. */
const player = `<script>
  const heard = new Set()
  const tell = (event, info) => parent.postMessage(JSON.stringify({ event, info }), "*")
  const tellState = (state) => heard.has("onStateChange") && tell("onStateChange", state)
  addEventListener("message", ({ data }) => {
    const { event, func, args } = JSON.parse(data)
    if (event === "listening") tell("onReady")
    if (func === "addEventListener") heard.add(args[0])
    if (func === "playVideo") [-1, 3, 1, 0].forEach((state, at) => setTimeout(tellState, at * 100, state))
  })
</script>`

it("plays a file and an embedded video to the end, and again", async () => {
  // The route must be set before the page opens, since the embedded frame may load right away.
  await gallery.page.route("https://www.youtube.com/embed/a1B2c3D4e5F?*", (route) =>
    route.fulfill({ contentType: "text/html", body: player }),
  )
  await gallery.open("videos")
  await gallery.page.getByText("Cannot play video").waitFor()

  for (const name of ["file", "video site"]) {
    const video = gallery.page.getByLabel(name, { exact: true })
    // The second round shows that Play is offered again after the end.
    for (const times of [1, 2]) {
      await video.getByRole("button", { name: "Play" }).click()
      const ended = ({ length }: string[]) => expect(length).toBe(times)
      // The log keeps earlier endings, so the count must equal the round. `match` gives null when
      // there are none yet, hence the empty list.
      await eventually(async () =>
        ended(
          (await gallery.page.getByTestId("events").textContent())!.match(new RegExp(`${name} ended`, "g")) ??
            [],
        ),
      )
    }
  }
})
