/*
 * Turns short seeds into the membership types of the sample data, with their periods, questions
 * and requirements. Seeds give times in days relative to now, and createMembershipTypes converts
 * them to timestamps when it is called, so the terms on sale never grow stale between calls.
 * Defaults fill in what a seed leaves out, and createPeriod does the same for each period.
 * Applications, memberships and offers refer to the keys written here, so a renamed key has to
 * change there too.
 */
import type { Image } from "../pictures/image"
import { image } from "../pictures/image"

export type MembershipPeriod = {
  membershipPeriodKey: string
  name: string
  listPrice: number
  /**
   * The sale has its own window, apart from the validity: next term is on sale today, though it
   * starts in 111 days.
   */
  saleStart: number
  saleEnd: number
  /**
   * Null together with validTo when the seed gives no validity, as for "spex-for-life".
   */
  validFrom: number | null
  /** Without an end it holds for life. */
  validTo: number | null
}

/**
 * The index repeats the place in the list and is written by hand in the seeds, so moving a
 * question means renumbering it.
 */
type QuestionText = { index: number; isRequired: boolean; question: string }
type MembershipOption = { membershipMultichoiceOptionKey: string; index: number; label: string }
/**
 * There is no type field here, unlike in MembershipAnswer. The kind shows in which of the three
 * key properties is present, and that same property name links an answer to its question.
 */
export type MembershipQuestion =
  | (QuestionText & { membershipCheckboxQuestionKey: string })
  | (QuestionText & { membershipFreetextQuestionKey: string })
  | (QuestionText & { membershipMultichoiceQuestionKey: string; options: MembershipOption[] })

/**
 * With "all" each listed membership is needed, with "any" one of them is enough. The key list may
 * hold a single entry, as for "data-member".
 */
export type Requirement = { combinationType: "all" | "any"; membershipTypeKeys: string[] }

export type MembershipType = {
  membershipTypeKey: string
  departmentKey: string
  name: string
  description: string
  /** "kivo" memberships are sold here. The other sources are registries that know their members themselves. */
  source: "kivo" | "montania" | "memlist" | "unicore"
  type: "standard" | "needs_approval" | "invite_only"
  createdAt: number
  backgroundImage: Image
  logo: Image
  periods: MembershipPeriod[]
  questions: MembershipQuestion[]
  required: Requirement | null
}

/**
 * In milliseconds, to match Date.now().
 */
const DAY = 24 * 3600 * 1000

/** Validity and sale in days from now; no validity means for life. */
type PeriodSeed = {
  key: string
  name: string
  price: number
  /**
   * Both ends are offsets from today, and a negative one lies in the past. Leaving the pair out
   * makes both timestamps null.
   */
  valid?: [from: number, to: number]
  sale?: [from: number, to: number]
}

/**
 * Only the four picked fields must be given. The periods are retyped because a seed holds day
 * offsets where the finished type holds timestamps.
 */
type Seed = Pick<MembershipType, "membershipTypeKey" | "departmentKey" | "name" | "description"> &
  Partial<Pick<MembershipType, "source" | "type" | "questions" | "required">> & { periods?: PeriodSeed[] }

/**
 * Fractions work too: the sale of "union-two-years" starts at 0.1 days, which is 2.4 hours from
 * now, so that period is not yet for sale when the data is made.
 */
const daysFromNow = (days: number) => Date.now() + days * DAY

/**
 * A seed without a sale window gets one that opened 30 days ago and closes in 90. For
 * "data-this-term" that gives a sale from -30 to 90 and a validity from -40 to 110 days.
 */
const createPeriod = ({ key, name, price, valid, sale = [-30, 90] }: PeriodSeed): MembershipPeriod => ({
  membershipPeriodKey: key,
  name,
  listPrice: price,
  saleStart: daysFromNow(sale[0]),
  saleEnd: daysFromNow(sale[1]),
  validFrom: valid ? daysFromNow(valid[0]) : null,
  validTo: valid ? daysFromNow(valid[1]) : null,
})

/**
 * Today lies inside this term, 40 days in, so memberships that use it are valid now. The seeds in
 * memberships repeat the same -40 and 110 as plain numbers, and should be changed along with it.
 */
const thisTerm: [number, number] = [-40, 110]
/**
 * Starts one day after this term ends, so the two never overlap.
 */
const nextTerm: [number, number] = [111, 290]

/** The app shows the membership with this key first. */
export const UNION_MEMBERSHIP = "13cd7954-ada6-4cee-990f-0914c0652dde"

/**
 * The order matters, because the position in this list decides how old each type is. Seeds from
 * the other registries give no periods.
 */
const seeds: Seed[] = [
  {
    membershipTypeKey: UNION_MEMBERSHIP,
    departmentKey: "fyrisvalla-karen",
    name: "Fyrisvalla Studentkår",
    description:
      "Your voice at the university, lower prices at the café by the river, and a place in the housing queue.",
    periods: [
      { key: "union-this-term", name: "This term", price: 15000, valid: thisTerm },
      { key: "union-next-term", name: "Next term", price: 15000, valid: nextTerm },
      { key: "union-two-years", name: "Two years", price: 48000, valid: [0, 730], sale: [0.1, 120] },
    ],
  },
  {
    membershipTypeKey: "spex-friends",
    departmentKey: "fyris-spexet",
    name: "Friends of the spex",
    description: "First pick of the seats, and your name in the programme.",
    periods: [
      { key: "spex-season", name: "This season", price: 9000, valid: thisTerm },
      { key: "spex-for-life", name: "For life", price: 99000 },
    ],
  },
  {
    membershipTypeKey: "data-member",
    departmentKey: "datasektionen-fyris",
    name: "Datasektionen",
    description: "Free for members of the student union. The key card opens the study hall at night.",
    required: { combinationType: "all", membershipTypeKeys: [UNION_MEMBERSHIP] },
    periods: [{ key: "data-this-term", name: "This term", price: 0, valid: thisTerm }],
  },
  {
    membershipTypeKey: "choir-singer",
    departmentKey: "fyris-akademiska-kor",
    name: "Singer in the choir",
    description: "For those who have auditioned, or are about to. We answer within a few days.",
    type: "needs_approval",
    questions: [
      {
        membershipMultichoiceQuestionKey: "choir-voice",
        index: 0,
        isRequired: true,
        question: "Which part do you sing?",
        options: ["Soprano", "Alto", "Tenor", "Bass", "I don't know yet"].map((label, index) => ({
          membershipMultichoiceOptionKey: `choir-voice-${index}`,
          index,
          label,
        })),
      },
      {
        membershipFreetextQuestionKey: "choir-experience",
        index: 1,
        isRequired: true,
        question: "Where have you sung before?",
      },
      {
        membershipFreetextQuestionKey: "choir-allergies",
        index: 2,
        isRequired: false,
        question: "Anything that the kitchen on tour should know?",
      },
      {
        membershipCheckboxQuestionKey: "choir-rehearsals",
        index: 3,
        isRequired: true,
        question: "I can come to the rehearsals on Tuesdays",
      },
      {
        membershipCheckboxQuestionKey: "choir-bus",
        index: 4,
        isRequired: false,
        question: "I have a driving licence",
      },
    ],
    periods: [
      { key: "choir-this-term", name: "This term", price: 40000, valid: thisTerm },
      { key: "choir-year", name: "A whole year", price: 70000, valid: [-40, 325] },
    ],
  },
  {
    membershipTypeKey: "robot-builder",
    departmentKey: "fyris-robotik",
    name: "Robot builder",
    description: "A bench of your own in the workshop, after a short safety course.",
    type: "needs_approval",
    questions: [
      {
        membershipFreetextQuestionKey: "robot-idea",
        index: 0,
        isRequired: true,
        question: "What would you like to build?",
      },
      {
        membershipFreetextQuestionKey: "robot-tools",
        index: 1,
        isRequired: false,
        question: "Which tools do you know already?",
      },
    ],
    periods: [{ key: "robot-this-term", name: "This term", price: 25000, valid: thisTerm }],
  },
  {
    membershipTypeKey: "formula-team",
    departmentKey: "formula-fyris",
    name: "Formula Fyris team",
    description: "The forty who build the car. The team leaders send the invitations.",
    type: "invite_only",
    periods: [{ key: "formula-season", name: "This season", price: 30000, valid: [-40, 250] }],
  },
  {
    membershipTypeKey: "quay-crew",
    departmentKey: "klubb-kajplats",
    name: "Crew at Kajplats",
    description: "Work six evenings, dance for free on all the others.",
    type: "invite_only",
    periods: [{ key: "quay-this-term", name: "This term", price: 0, valid: thisTerm }],
  },
  {
    membershipTypeKey: "engineers-union",
    departmentKey: "teknologkaren",
    name: "Teknologkåren Fyris",
    description: "The union for engineering students. Its own registry keeps the members.",
    source: "montania",
  },
  {
    membershipTypeKey: "talmu-union",
    departmentKey: "talmu-karen",
    name: "Talmu Studentkår",
    description: "Free coffee on Mondays, and a say in everything else.",
    source: "memlist",
  },
  {
    membershipTypeKey: "norrsken-union",
    departmentKey: "norrskens-karen",
    name: "Norrskens Studentkår",
    description: "Membership with hot chocolate.",
    source: "unicore",
  },
  {
    membershipTypeKey: "jazz-friends",
    departmentKey: "oresund-jazz",
    name: "Jazzklubbens venner",
    description: "Half price at the door, all year.",
    periods: [{ key: "jazz-year", name: "Et år", price: 20000, valid: [-40, 325] }],
  },
]

/**
 * The defaults stand before the spread so that a seed can override them, and the computed fields
 * stand after it. The periods are taken out first, since they must be converted. Age follows the
 * position: index 0 is (0 + 3) * 11 = 33 days old, index 10 is 143. Questions and requirements
 * given in a seed are passed on as they are, not copied, so a change to them in one result shows
 * in later calls.
 */
export const createMembershipTypes = (): MembershipType[] =>
  seeds.map(({ periods = [], ...seed }, index) => ({
    source: "kivo",
    type: "standard",
    questions: [],
    required: null,
    ...seed,
    createdAt: Date.now() - (index + 3) * 11 * DAY,
    backgroundImage: image("landscape", `${seed.membershipTypeKey} card`),
    logo: image("logo", seed.name),
    periods: periods.map(createPeriod),
  }))
