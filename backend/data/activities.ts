import { image } from "../pictures/image"

type Place = { label: string; latitude: number; longitude: number }

export type Activity = {
  activityKey: string
  departmentKey: string
  title: string
  description: string
  startDate: number
  endDate: number
  createdAt: number
  coverImage: ReturnType<typeof image>
  place: Place
}

const HOUR = 3600 * 1000
const DAY = 24 * HOUR

const kajplats: Place = { label: "Kajplats 7, Fyrisvalla", latitude: 59.8586, longitude: 17.6389 }
const karhuset: Place = { label: "Kårhuset, Fyrisvalla", latitude: 59.8509, longitude: 17.6277 }
const teatern: Place = { label: "Gamla teatern, Fyrisvalla", latitude: 59.8601, longitude: 17.6412 }
const verkstan: Place = { label: "Verkstan, Teknologgatan 3", latitude: 59.8403, longitude: 17.6472 }

/** Days from today, hour at which it starts, hours that it lasts. */
type When = [day: number, hour: number, hours: number]

const seeds: [key: string, departmentKey: string, title: string, when: When, place: Place, text: string][] = [
  [
    "club-night",
    "klubb-kajplats",
    "Klubbkväll på Kajplats",
    [1, 21, 5],
    kajplats,
    "Disco upstairs, sofa corner below. Bring your student card.",
  ],
  [
    "hackathon",
    "datasektionen-fyris",
    "24-hour hackathon",
    [2, 12, 24],
    verkstan,
    "Build something useful, or something silly. Pizza at midnight.",
  ],
  [
    "spex-premiere",
    "fyris-spexet",
    "Premiere: Pirates of Fyris",
    [3, 19, 3],
    teatern,
    "A comedy in three acts. Shout omstart to hear a song again.",
  ],
  [
    "robot-evening",
    "fyris-robotik",
    "Meet the robots",
    [4, 17, 2],
    verkstan,
    "Try the controls, and see what it takes to join the team.",
  ],
  [
    "choir-concert",
    "fyris-akademiska-kor",
    "Songs by candlelight",
    [5, 18, 2],
    teatern,
    "Choral music from five centuries, sung in the dark.",
  ],
  [
    "quiz-night",
    "fyrisvalla-karen",
    "The great union quiz",
    [6, 18, 3],
    karhuset,
    "Teams of up to six. The losers wash up.",
  ],
  [
    "case-evening",
    "ekonomerna-fyris",
    "Case evening",
    [8, 17, 3],
    karhuset,
    "Solve a real problem in two hours, with dinner in between.",
  ],
  [
    "sustainability-swap",
    "fyris-internationella",
    "Clothes swap",
    [9, 15, 3],
    karhuset,
    "Bring five things, leave with five others.",
  ],
  [
    "formula-reveal",
    "formula-fyris",
    "The new car is here",
    [11, 16, 2],
    verkstan,
    "We pull off the cover. Cake in the shape of a front wing.",
  ],
  [
    "formal-dinner",
    "teknologkaren",
    "The big sittning",
    [13, 18, 6],
    karhuset,
    "Three courses, far too many songs, dancing until late.",
  ],
  [
    "debate-final",
    "fyris-debatt",
    "Final of the debating cup",
    [15, 18, 2],
    teatern,
    "Should lectures start at eight? Two teams, one cup.",
  ],
  [
    "radio-live",
    "fyris-studentradio",
    "Radio live from the quay",
    [17, 19, 3],
    kajplats,
    "Four local bands, one microphone, no retakes.",
  ],
]

const atHour = (day: number, hour: number) => {
  const date = new Date(Date.now() + day * DAY)
  return date.setHours(hour, 0, 0, 0)
}

export const createActivities = (): Activity[] =>
  seeds.map(([activityKey, departmentKey, title, [day, hour, hours], place, description], index) => ({
    activityKey,
    departmentKey,
    title,
    description,
    startDate: atHour(day, hour),
    endDate: atHour(day, hour) + hours * HOUR,
    createdAt: Date.now() - (index + 1) * 7 * HOUR,
    coverImage: image("landscape", activityKey),
    place,
  }))
