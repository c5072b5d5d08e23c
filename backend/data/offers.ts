/*
 * Builds the sample offers from seeds that count age in days and remaining time in hours, so that
 * they look equally fresh whenever createOffers is called. An offer belongs to a company or a
 * department, and is used either through a link or in a shop. The places it names are looked up
 * and turned into locations with keys of their own. Membership rules have the same shape as for
 * membership types and refer to the same keys.
 */
import { CompanyKey } from "../../app/theme/wellKnownKeys"
import { image } from "../pictures/image"
import type { Requirement } from "./membershipTypes"
import { UNION_MEMBERSHIP } from "./membershipTypes"
import { places } from "./places"

/**
 * In milliseconds, as Date.now() counts. DAY builds on it.
 */
const HOUR = 3600 * 1000
const DAY = 24 * HOUR

/**
 * Some offers have a link alone, others a code as well. The link is free text and one seed leaves
 * out the scheme, so a reader can't count on a complete address. Codes that have run out are
 * flagged and the code itself stays in the seed.
 */
type Online = { link: string; code?: string; codesAreGone?: boolean }
/**
 * In minutes: a day is 24 * 60 = 1440 and a week 10080. Null has to be handled apart from the
 * numbers, and must not be read as 0.
 */
type InShop = { waitMinutes: number | null }

/**
 * Optional fields that are left out become null or false in the finished offer, so its readers
 * meet no missing properties.
 */
type Seed = {
  /**
   * Also names the cover image and begins the location keys, so a new key changes all three.
   */
  key: string
  /**
   * Exactly one owner is given in each seed, and the property name tells which kind it is.
   */
  by: { company: string } | { department: string }
  category: string
  title: string
  /**
   * May be null, but must be written out, so an offer without a text is a choice made in its seed.
   */
  description: string | null
  /** Days since it was published. */
  age: number
  /** Hours until it ends. Without them it has no end. */
  hoursLeft?: number
  /** Where it holds, besides the web. The company's offices unless it says where. */
  at?: (keyof typeof places)[]
  /**
   * There is no type field. The presence of link or waitMinutes tells the two kinds apart.
   */
  use: Online | InShop
  verifiedOnly?: boolean
  /**
   * "robot-soldering" accepts either of two memberships with "any", while "data-hoodie" asks for
   * both of its own with "all".
   */
  members?: Requirement
}

/**
 * Chosen to cover the edges as well: "sisu-rye-bread" has 0.6 hours left, which is 36 minutes, and
 * "angan-exam-breakfast" has -26, so it ended 26 hours ago and is still in the list.
 */
const seeds: Seed[] = [
  {
    key: "angan-coffee",
    by: { company: "angan-kaffebar" },
    category: "food",
    title: "Refill for free, all day",
    description:
      "Buy one cup of filter coffee, and keep the cup. We fill it as long as you can stay awake.\n\nShow the offer at the till before you pay. It holds once a day.",
    age: 2,
    at: ["kajplats", "station"],
    use: { waitMinutes: 24 * 60 },
  },
  {
    key: "korvex-headphones",
    by: { company: CompanyKey.Korvex },
    category: "tech",
    title: "20% off headphones that hush the library",
    description: "Also on those that are on sale already. The student price shows once you are in the shop.",
    age: 1,
    hoursLeft: 20 * 24,
    use: { link: "https://shop.korvex.example/headphones?sort=price&students=1" },
    verifiedOnly: true,
  },
  {
    key: "talvenor-night-train",
    by: { company: CompanyKey.Talvenor },
    category: "travel",
    title: "Night train to the snow, 300 SEK off",
    description: "A bunk, a blanket and breakfast above the Arctic Circle. One code for each traveller.",
    age: 5,
    hoursLeft: 40 * 24,
    use: { link: "https://talvenor.example/night-train", code: "SNOW" },
  },
  {
    key: "kajplats-burger",
    by: { department: "klubb-kajplats" },
    category: "food",
    title: "Half-price burger before eight",
    description: "Veggie, halloumi or the one with everything. Only while the kitchen is open.",
    age: 3,
    hoursLeft: 5.5,
    at: ["kajplats"],
    use: { waitMinutes: 7 * 24 * 60 },
  },
  {
    key: "union-bike-repair",
    by: { department: "fyrisvalla-karen" },
    category: "travel",
    title: "Free puncture repair for members",
    description: "Roll it in, have a coffee, ride it out. Bring a bike that has two wheels.",
    age: 9,
    at: ["karhuset"],
    use: { waitMinutes: 60 },
    members: { combinationType: "all", membershipTypeKeys: [UNION_MEMBERSHIP] },
  },
  {
    key: "robot-soldering",
    by: { department: "fyris-robotik" },
    category: "tech",
    title: "Soldering kit at cost price",
    description: "For those who build with us, or with our friends at Formula Fyris.",
    age: 12,
    at: ["verkstan"],
    use: { waitMinutes: null },
    members: { combinationType: "any", membershipTypeKeys: ["robot-builder", "formula-team"] },
  },
  {
    key: "data-hoodie",
    by: { department: "datasektionen-fyris" },
    category: "fashion",
    title: "The section's hoodie, 100 SEK off",
    description: "Soft inside, and nobody will ask what you study again.",
    age: 14,
    hoursLeft: 9 * 24,
    use: { link: "https://datasektionen-fyris.example/hoodie", code: "HOODIE" },
    members: { combinationType: "all", membershipTypeKeys: [UNION_MEMBERSHIP, "data-member"] },
  },
  {
    key: "pixelverket-moose",
    by: { company: "pixelverket" },
    category: "culture",
    title: "Play “Moose, Interrupted” for free",
    description: "A code for the whole game. We made two hundred of them.",
    age: 6,
    hoursLeft: 11 * 24,
    use: { link: "https://pixelverket.example/moose", code: "MOOSE", codesAreGone: true },
  },
  {
    key: "humlan-subscription",
    by: { company: "humlan-media" },
    category: "culture",
    title: "News for a krona a day",
    description: null,
    age: 18,
    use: { link: "humlan-media.example/students" },
  },
  {
    key: "sisu-rye-bread",
    by: { company: "sisu-saimaa" },
    category: "food",
    title: "Two loaves of rye for one",
    description: "Fresh from the oven, at the bakery's own door.",
    age: 4,
    hoursLeft: 0.6,
    use: { waitMinutes: 24 * 60 },
  },
  {
    key: "kvarnby-first-rent",
    by: { company: "kvarnby-banken" },
    category: "home",
    title: "A plant for your first flat",
    description: "Come by for a chat about your student loan, and leave with a rubber tree.",
    age: 21,
    use: { waitMinutes: null },
    verifiedOnly: true,
  },
  {
    key: "spex-second-seat",
    by: { department: "fyris-spexet" },
    category: "culture",
    title: "Bring a friend to the spex",
    description: "The second seat is on us at every Tuesday show. Encore!",
    age: 8,
    hoursLeft: 30,
    at: ["teatern"],
    use: { waitMinutes: 7 * 24 * 60 },
  },
  {
    key: "climbing-first-time",
    by: { company: "klatterhuset" },
    category: "training",
    title: "First climb for free, shoes included",
    description: "Somebody will hold the rope, and show you where to put your feet.",
    age: 10,
    at: ["verkstan", "campus"],
    use: { waitMinutes: 30 * 24 * 60 },
  },
  {
    key: "nordljus-power",
    by: { company: "nordljus-energi" },
    category: "home",
    title: "Three months of electricity without a fee",
    description: "For shared flats as well: one code keeps everybody's kettle going.",
    age: 25,
    hoursLeft: 60 * 24,
    use: { link: "https://nordljus-energi.example/students", code: "KETTLE" },
    verifiedOnly: true,
  },
  {
    key: "talvenor-skis",
    by: { company: CompanyKey.Talvenor },
    category: "training",
    title: "Rent skis for two days, pay for one",
    description: "Waxed by people who care too much.",
    age: 30,
    use: { waitMinutes: 48 * 60 },
  },
  {
    key: "tidvattnet-moving",
    by: { company: "tidvattnet-logistik" },
    category: "home",
    title: "A cargo bike for moving day",
    description: "It takes a mattress, if the mattress wants to.",
    age: 33,
    use: { link: "https://tidvattnet-logistik.example/moving", code: "MATTRESS" },
  },
  {
    key: "jazz-first-drink",
    by: { department: "oresund-jazz" },
    category: "culture",
    title: "The first drink is on the band",
    description: "On jam nights. Play something, and so is the second.",
    age: 7,
    at: ["kedelhuset"],
    use: { waitMinutes: 24 * 60 },
  },
  {
    key: "angan-exam-breakfast",
    by: { company: "angan-kaffebar" },
    category: "food",
    title: "Exam breakfast for 49 SEK",
    description: "Porridge, juice and a pencil. Good luck!",
    age: 40,
    hoursLeft: -26,
    at: ["kajplats"],
    use: { waitMinutes: 24 * 60 },
  },
]

/**
 * The offer's key is part of the location's, because several offers share a place:
 * "kajplats-burger--kajplats" stays apart from any other offer there. A place without coordinates
 * gets 0 and 0, which is a real point on the map, so the numbers alone don't tell that they are
 * missing. The place's label serves as the address, and the cast on the empty label keeps its type
 * open for text.
 */
const createLocation = (offerKey: string, name: keyof typeof places) => {
  const { label, latitude, longitude } = places[name]
  return {
    locationKey: `${offerKey}--${name}`,
    address: label,
    latitude: latitude ?? 0,
    longitude: longitude ?? 0,
    label: null as string | null,
  }
}

/**
 * The end is compared with undefined, not tested for truth, so 0 hours left would mean ending now
 * and not "no end". With 5.5 hours left and an age of 3, "kajplats-burger" started three days ago
 * and ends this evening or so, counted from the call. Locations are null when the seed names no
 * places. The rest pattern gathers verifiedOnly and members, which are renamed on the way out.
 */
export const createOffers = () =>
  seeds.map(({ key, by, category, title, description, age, hoursLeft, at, use, ...rules }) => ({
    offerKey: key,
    by,
    offerCategoryKey: category,
    title,
    description,
    coverImage: image("landscape", key),
    startDate: Date.now() - age * DAY,
    endDate: hoursLeft === undefined ? null : Date.now() + hoursLeft * HOUR,
    locations: at?.map((name) => createLocation(key, name)) ?? null,
    use,
    requiresStudentVerification: rules.verifiedOnly ?? false,
    required: rules.members ?? null,
  }))

/**
 * Derived from what createOffers returns, so a field added or renamed there changes the type at
 * once.
 */
export type Offer = ReturnType<typeof createOffers>[number]
