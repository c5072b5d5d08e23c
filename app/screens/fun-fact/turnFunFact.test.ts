/*
 * Checks how a gesture's rotation adds to the card's angle and where it stops.
 */
import { FULL_TURN, turnFunFact } from "./turnFunFact"

// The columns are the current angle, the angle at the gesture's start, the rotation and the
// result. In the third row 3 + 4 = 7 exceeds a full turn of about 6.28. In the last, 3 + 1 would
// give 4, but a finished turn no longer moves.
test.each([
  ["goes on from where the last gesture ended", 3, 3, 1, 4],
  ["can be turned back", 3, 3, -4, -1],
  ["stops at a full turn", 6, 3, 4, FULL_TURN],
  ["stops at a full turn the other way", -6, -3, -4, -FULL_TURN],
  ["stays there", FULL_TURN, 3, 1, FULL_TURN],
])("a fact's card %s", (_, angle, startAngle, rotation, expected) => {
  expect(turnFunFact(angle, startAngle, rotation)).toBe(expected)
})
