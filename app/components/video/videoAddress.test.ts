/*
 * Checks both functions against one table, so that they agree on whether an address holds a video.
 */
import { getYouTubeVideoId, isYoutubeUrl } from "./videoAddress"

const ID = "a1B2c3D4-_e"

// In the row with "t=123456789", that whole text after "watch?" has eleven characters and would
// pass as an id if the "v" parameter weren't tried first.
test.each([
  [`https://youtu.be/${ID}?t=42`, true, ID],
  [`https://www.youtube.com/watch?v=${ID}#start`, true, ID],
  [`https://www.youtube.com/watch?feature=shared&v=${ID}&t=42`, true, ID],
  // As long as an id, but another parameter
  [`https://www.youtube.com/watch?t=123456789&v=${ID}`, true, ID],
  [`https://www.youtube.com/embed/${ID}?rel=0`, true, ID],
  [`https://www.youtube.com/user/kivo#p/u/1/${ID}`, true, ID],
  [`https://video.kivo.example/v/${ID}`, true, ID],
  ["https://youtu.be/a1B2c3D4-_", false, false],
  ["https://video.kivo.example/film.mp4", false, false],
  [undefined, false, false],
])("%s is on the video site: %s, with the id %s", (address, isYoutube, id) => {
  expect(isYoutubeUrl(address)).toBe(isYoutube)
  expect(getYouTubeVideoId(address)).toBe(id)
})
