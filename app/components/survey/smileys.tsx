/*
 * Builds four smiley icons from path data in a 32 by 32 view box. `createSmiley` joins the disc
 * and its openings into one path, and the even-odd rule leaves unfilled what lies inside both.
 * Openings must not overlap each other, since their common area would be filled again.
 */
import Svg, { Path } from "react-native-svg"

export const SMILEY_BUTTON_SIZE = 32

/**
 * Two half circles of radius 13.3 run from y = 2.7 down to 29.3 and back, which centres the disc
 * on (16, 16).
 */
const DISC = "M16 2.7a13.3 13.3 0 1 1 0 26.6a13.3 13.3 0 1 1 0-26.6Z"
const EYES =
  "M11.4 11.2a1.8 1.8 0 1 1 0 3.6a1.8 1.8 0 1 1 0-3.6ZM20.6 11.2a1.8 1.8 0 1 1 0 3.6a1.8 1.8 0 1 1 0-3.6Z"
const LOW_EYES =
  "M11.4 13a1.7 1.7 0 1 1 0 3.4a1.7 1.7 0 1 1 0-3.4ZM20.6 13a1.7 1.7 0 1 1 0 3.4a1.7 1.7 0 1 1 0-3.4Z"
const BROWS = "M8.9 8.2l5.2 2.5-.8 1.6-5.2-2.5ZM23.1 8.2l-5.2 2.5.8 1.6 5.2-2.5Z"
const FROWN = "M10.3 22.4Q16 17.2 21.7 22.4a1 1 0 0 1-1.4 1.5Q16 20.1 11.7 23.9a1 1 0 0 1-1.4-1.5Z"
const STRAIGHT_MOUTH = "M11 19.5h10a1 1 0 0 1 0 2H11a1 1 0 0 1 0-2Z"
const SMILE = "M10.3 19.8a1 1 0 0 1 1.4-1.5Q16 22.1 20.3 18.3a1 1 0 0 1 1.4 1.5Q16 25 10.3 19.8Z"
const OPEN_MOUTH = "M9.4 17.8h13.2a6.6 6.6 0 0 1-13.2 0Z"

/** A disc that its eyes and mouth are cut out of. */
const createSmiley = (color: string, ...openings: string[]) => {
  const Smiley = () => (
    <Svg width={SMILEY_BUTTON_SIZE} height={SMILEY_BUTTON_SIZE} viewBox="0 0 32 32">
      <Path d={[DISC, ...openings].join("")} fill={color} fillRule="evenodd" />
    </Svg>
  )
  return Smiley
}

/**
 * Each face is created once, at module level: a call during rendering would give a new component
 * type and mount the icon anew.
 */
export const Angry = createSmiley("#C53030", BROWS, LOW_EYES, FROWN)
export const Neutral = createSmiley("#B7791F", EYES, STRAIGHT_MOUTH)
export const SlightlyHappy = createSmiley("#2B6CB0", EYES, SMILE)
export const Happy = createSmiley("#25855A", EYES, OPEN_MOUTH)
