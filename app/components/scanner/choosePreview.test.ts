/*
 * Checks the chosen ratio and overhang for windows 360 wide. At 720 high, 16:9 needs 720 * 9 / 16
 * = 405, so 22.5 sticks out on either side.
 */
import { choosePreview } from "./choosePreview"

test.each([
  [["4:3", "16:9", "18:9"], 760, { ratio: "18:9", width: 380, horizontalOffset: 10 }],
  [["18:9", "1:1", "16:9"], 760, { ratio: "18:9", width: 380, horizontalOffset: 10 }],
  [["16:9", "20:9"], 720, { ratio: "16:9", width: 405, horizontalOffset: 22.5 }],
  [["16:9"], 600, { ratio: "4:3", width: 450, horizontalOffset: 45 }],
])("of %j covers 360 x %i with %o", (supported, height, preview) => {
  expect(choosePreview(supported, { width: 360, height })).toEqual(preview)
})
