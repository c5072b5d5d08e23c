/*
 * Describes the tickets of the sample activities and the discount codes that go with them. The
 * seeds are grouped by activity key and give little more than what differs from the defaults;
 * createTicketTypes walks the activities, looks up their seeds and fills in the rest, with sale
 * times taken from the activity or counted in hours from now. Discounts are tied either to a
 * membership or to a code, and share one shape. Activities, ticket types and memberships are
 * referred to by string keys, so a renamed key must be changed wherever it is used.
 */
import { createActivities } from "./activities"
import type { Requirement } from "./membershipTypes"
import { UNION_MEMBERSHIP } from "./membershipTypes"

/**
 * discountType decides how to read discount: 4000 with fixed is an amount, while 15 with
 * percentage is 15 out of 100, not 0.15.
 */
type Discount = { discount: number; discountType: "fixed" | "percentage" }

export type MembershipDiscount = Discount & { membershipTypeDiscountKey: string; membershipTypeKey: string }

type QuestionText = { id: string; index: number; question: string }
export type TicketOption = { id: string; index: number; label: string; priceIncrement: number }
/**
 * The type field tells the forms apart, and with it where an extra charge sits: a CHECKBOX has its
 * own priceIncrement, a MULTI_CHOICE has one for each option, and FREE_TEXT has none. In the
 * dinner questions, venison carries 4500 and the drinks 12000.
 */
export type TicketQuestion =
  | (QuestionText & { type: "FREE_TEXT"; isRequired: boolean })
  | (QuestionText & { type: "CHECKBOX"; priceIncrement: number })
  | (QuestionText & { type: "MULTI_CHOICE"; isRequired: boolean; options: TicketOption[] })

export type TicketType = {
  ticketTypeKey: string
  activityKey: string
  name: string
  description: string | null
  /**
   * Zero for a free ticket. Charges from the questions are kept apart, in their priceIncrement.
   */
  price: number
  /** When the sale begins and ends. */
  startDate: number
  /**
   * May lie in the past: the sale of case-place ended three hours before the data was made.
   */
  endDate: number
  /**
   * The seeds keep soldElsewhere at or below this number: choir-seat has 57 of 60, quiz-table 90
   * of 90.
   */
  ticketCount: number
  /** Tickets in the hands of people who aren't part of the sample data. */
  soldElsewhere: number
  /**
   * 2 unless the seed says otherwise.
   */
  maxTicketCountPerUser: number
  isTransferable: boolean
  membershipDiscounts: MembershipDiscount[]
  /**
   * combinationType says whether one of the membershipTypeKeys is enough or all are needed.
   * dinner-seat takes any of two; dinner-party names just one, so any and all come to the same
   * there. Null, the default, asks for no membership.
   */
  required: Requirement | null
  /** Only students of these semesters may hold one. */
  allowedSemesters: number[] | null
  questions: TicketQuestion[]
}

/**
 * ticketTypeKeys names the ticket types that the code covers, and here they belong to the activity
 * in activityKey: the code for spex-premiere covers stalls and balcony, the one for club-night
 * leaves out the early bird. The types don't enforce this, so look here when a ticket type is
 * renamed.
 */
export type DiscountCode = Discount & {
  discountCodeKey: string
  activityKey: string
  code: string
  ticketTypeKeys: string[]
}

/**
 * Four fields must be given; the others may be left out and get their defaults in
 * createTicketTypes. activityKey, startDate and endDate have no place in a seed, since they come
 * from the activity or from the hours below.
 */
type Seed = Pick<TicketType, "ticketTypeKey" | "name" | "price" | "ticketCount"> &
  Partial<Omit<TicketType, "activityKey" | "startDate" | "endDate">> & {
    /** Hours from now at which the sale begins; without a value it began a while ago. */
    opensIn?: number
    /** Hours from now at which the sale ends; without a value it ends with the activity. */
    closesIn?: number
  }

const HOUR = 3600 * 1000

/**
 * The key is built from the three values, so different discounts for one membership stay apart:
 * spex-friends-15-percentage for the premiere and spex-friends-25-percentage for the matinee. The
 * same three values on two ticket types give the same key.
 */
const memberPrice = (
  membershipTypeKey: string,
  discount: number,
  discountType: Discount["discountType"] = "fixed",
): MembershipDiscount => ({
  membershipTypeDiscountKey: `${membershipTypeKey}-${discount}-${discountType}`,
  membershipTypeKey,
  discount,
  discountType,
})

/**
 * index repeats each question's place in the list, so reordering means renumbering. The array
 * itself is handed to each dinner-seat that is created, so changing it there would alter later
 * ones too.
 */
const dinnerQuestions: TicketQuestion[] = [
  {
    type: "MULTI_CHOICE",
    id: "dinner-main-course",
    index: 0,
    isRequired: true,
    question: "Which main course would you like?",
    options: [
      { id: "beetroot", index: 0, label: "Baked beetroot", priceIncrement: 0 },
      { id: "char", index: 1, label: "Arctic char", priceIncrement: 0 },
      { id: "venison", index: 2, label: "Venison", priceIncrement: 4500 },
    ],
  },
  {
    type: "FREE_TEXT",
    id: "dinner-friends",
    index: 1,
    isRequired: false,
    question: "Whom would you like to sit with?",
  },
  {
    type: "CHECKBOX",
    id: "dinner-drinks",
    index: 2,
    question: "Drinks with all three courses",
    priceIncrement: 12000,
  },
]

/**
 * The outer key must be an activityKey from createActivities; seeds under another key are left
 * unused without an error. Record promises a list for any string, yet a missing key gives
 * undefined at run time, which createTicketTypes catches with ??.
 */
const seeds: Record<string, Seed[]> = {
  "club-night": [
    {
      ticketTypeKey: "club-night-early",
      name: "Early bird",
      price: 6000,
      ticketCount: 100,
      soldElsewhere: 100,
    },
    {
      ticketTypeKey: "club-night-entrance",
      name: "Entrance",
      description: "Valid all night. Come before eleven, and you skip the queue.",
      price: 12000,
      ticketCount: 400,
      soldElsewhere: 212,
      maxTicketCountPerUser: 4,
      membershipDiscounts: [memberPrice(UNION_MEMBERSHIP, 4000), memberPrice("quay-crew", 100, "percentage")],
    },
  ],
  hackathon: [
    {
      ticketTypeKey: "hackathon-seat",
      name: "A desk and a socket",
      description: "Dinner and breakfast are included.",
      price: 0,
      ticketCount: 80,
      soldElsewhere: 37,
      maxTicketCountPerUser: 1,
      questions: [
        {
          type: "FREE_TEXT",
          id: "hackathon-allergies",
          index: 0,
          isRequired: true,
          question: "What don't you eat?",
        },
        {
          type: "CHECKBOX",
          id: "hackathon-shirt",
          index: 1,
          question: "I want the T-shirt",
          priceIncrement: 9900,
        },
      ],
    },
  ],
  "spex-premiere": [
    {
      ticketTypeKey: "spex-stalls",
      name: "Stalls",
      price: 18000,
      ticketCount: 220,
      soldElsewhere: 160,
      maxTicketCountPerUser: 6,
      membershipDiscounts: [
        memberPrice("spex-friends", 15, "percentage"),
        memberPrice(UNION_MEMBERSHIP, 1000),
      ],
    },
    {
      ticketTypeKey: "spex-balcony",
      name: "Balcony",
      description: "Steep stairs, and the best view of the trapdoor.",
      price: 14000,
      ticketCount: 90,
      soldElsewhere: 31,
      maxTicketCountPerUser: 6,
    },
  ],
  "choir-concert": [
    {
      ticketTypeKey: "choir-seat",
      name: "A seat and a candle",
      price: 8000,
      ticketCount: 60,
      soldElsewhere: 57,
      maxTicketCountPerUser: 2,
      isTransferable: false,
    },
  ],
  "quiz-night": [
    {
      ticketTypeKey: "quiz-table",
      name: "Place at a table",
      price: 3000,
      ticketCount: 90,
      soldElsewhere: 90,
      maxTicketCountPerUser: 6,
    },
  ],
  "case-evening": [
    {
      ticketTypeKey: "case-place",
      name: "Place and dinner",
      price: 0,
      ticketCount: 40,
      soldElsewhere: 22,
      maxTicketCountPerUser: 1,
      closesIn: -3,
    },
  ],
  "formula-reveal": [
    {
      ticketTypeKey: "formula-floor",
      name: "On the floor",
      price: 2000,
      ticketCount: 50,
      maxTicketCountPerUser: 2,
      opensIn: 3,
    },
    {
      ticketTypeKey: "formula-gallery",
      name: "In the gallery",
      price: 0,
      ticketCount: 120,
      maxTicketCountPerUser: 2,
      opensIn: 3,
    },
  ],
  "formal-dinner": [
    {
      ticketTypeKey: "dinner-seat",
      name: "Dinner",
      price: 45000,
      ticketCount: 180,
      soldElsewhere: 74,
      maxTicketCountPerUser: 2,
      required: { combinationType: "any", membershipTypeKeys: [UNION_MEMBERSHIP, "engineers-union"] },
      membershipDiscounts: [memberPrice("engineers-union", 10000)],
      questions: dinnerQuestions,
    },
    {
      ticketTypeKey: "dinner-party",
      name: "The party afterwards",
      description: "From ten o'clock. No dinner, no speeches.",
      price: 9000,
      ticketCount: 150,
      soldElsewhere: 12,
      maxTicketCountPerUser: 4,
      required: { combinationType: "all", membershipTypeKeys: ["engineers-union"] },
    },
  ],
  "radio-live": [
    {
      ticketTypeKey: "radio-spot",
      name: "By the stage",
      price: 5000,
      ticketCount: 70,
      maxTicketCountPerUser: 2,
      opensIn: 75,
    },
  ],
  "open-stage": [
    { ticketTypeKey: "open-stage-table", name: "Table", price: 0, ticketCount: 60, soldElsewhere: 41 },
  ],
  "boat-race": [
    {
      ticketTypeKey: "boat-bridge",
      name: "On the bridge",
      price: 0,
      ticketCount: 300,
      soldElsewhere: 120,
      maxTicketCountPerUser: 4,
    },
    {
      ticketTypeKey: "boat-first-year",
      name: "First-year raft",
      description: "One seat on the raft that always sinks.",
      price: 5000,
      ticketCount: 8,
      soldElsewhere: 2,
      maxTicketCountPerUser: 1,
      allowedSemesters: [5, 6],
    },
  ],
  "spex-matinee": [
    {
      ticketTypeKey: "matinee-stalls",
      name: "Stalls",
      price: 12000,
      ticketCount: 220,
      soldElsewhere: 48,
      maxTicketCountPerUser: 6,
      membershipDiscounts: [memberPrice("spex-friends", 25, "percentage")],
    },
  ],
  "mountain-trip": [
    {
      ticketTypeKey: "mountain-bed",
      name: "Bed in the cabin",
      price: 79500,
      ticketCount: 24,
      soldElsewhere: 19,
      maxTicketCountPerUser: 1,
      questions: [
        {
          type: "FREE_TEXT",
          id: "mountain-phone",
          index: 0,
          isRequired: true,
          question: "Whom should we call if you get lost?",
        },
        {
          type: "CHECKBOX",
          id: "mountain-skis",
          index: 1,
          question: "I need to borrow skis",
          priceIncrement: 15000,
        },
      ],
    },
  ],
  "quay-disco": [
    {
      ticketTypeKey: "disco-headphones",
      name: "Headphones",
      price: 7000,
      ticketCount: 200,
      maxTicketCountPerUser: 4,
      opensIn: 26,
    },
  ],
  "welcome-picnic": [
    {
      ticketTypeKey: "picnic-blanket",
      name: "A place on the blanket",
      price: 0,
      ticketCount: 250,
      soldElsewhere: 190,
    },
  ],
  "jazz-jam": [
    {
      ticketTypeKey: "jazz-door",
      name: "Indgang",
      price: 6000,
      ticketCount: 90,
      soldElsewhere: 20,
      maxTicketCountPerUser: 4,
      membershipDiscounts: [memberPrice("jazz-friends", 50, "percentage")],
    },
  ],
}

/**
 * Builds the list anew on each call. Defaults stand before ...seed so that a seed's values win;
 * activityKey and the two times stand after it so that a seed can't override them. opensIn and
 * closesIn are taken out first and don't reach the result. They are compared with undefined
 * because 0 is a real value, meaning now: opensIn 3 gives a sale that begins in three hours,
 * closesIn -3 one that ended three hours ago. Activities without seeds add nothing.
 */
export const createTicketTypes = (): TicketType[] =>
  createActivities().flatMap(({ activityKey, createdAt, endDate }) =>
    (seeds[activityKey] ?? []).map(({ opensIn, closesIn, ...seed }) => ({
      description: null,
      soldElsewhere: 0,
      maxTicketCountPerUser: 2,
      isTransferable: true,
      membershipDiscounts: [],
      required: null,
      allowedSemesters: null,
      questions: [],
      ...seed,
      activityKey,
      startDate: opensIn === undefined ? createdAt : Date.now() + opensIn * HOUR,
      endDate: closesIn === undefined ? endDate : Date.now() + closesIn * HOUR,
    })),
  )

/** Codes are told to those who should have them, not to the app. */
export const createDiscountCodes = (): DiscountCode[] => [
  {
    discountCodeKey: "code-encore",
    activityKey: "spex-premiere",
    code: "OMSTART",
    discount: 25,
    discountType: "percentage",
    ticketTypeKeys: ["spex-stalls", "spex-balcony"],
  },
  {
    discountCodeKey: "code-quay",
    activityKey: "club-night",
    code: "KAJEN",
    discount: 5000,
    discountType: "fixed",
    ticketTypeKeys: ["club-night-entrance"],
  },
  {
    discountCodeKey: "code-tailcoat",
    activityKey: "formal-dinner",
    code: "FRACK",
    discount: 20,
    discountType: "percentage",
    ticketTypeKeys: ["dinner-seat"],
  },
]
