/*
 * Builds the companies of the backend from short seeds, with their offices, profiles and links. A
 * seed holds only what is particular to a company; the builders derive addresses, keys and web
 * addresses from its key and cities, and fill what is left out with null or false. A company
 * becomes an object first, then its profile, then one office for each city. Jobs are made from the
 * finished list and borrow the offices, website and mail address found there, so companies have to
 * be created before jobs.
 */
import { EMPLOYMENT_TYPES } from "../../app/services/api/career-filter/employmentTypes"
import type { EmployeeCount } from "../../app/services/api/career-filter/employeeCounts"
import type { IndustryKey } from "../../app/services/api/career-filter/industryKeys"
import { CompanyKey } from "../../app/theme/wellKnownKeys"
import { image } from "../pictures/image"
import { between, fraction } from "../pictures/pick"

/**
 * Taken from the table, so a seed that names a city without coordinates doesn't compile.
 */
type City = keyof typeof cities

/**
 * Latitude and longitude of each city's centre, in that order. The const assertion keeps each
 * entry a pair of two numbers, which createOffice can take apart without checking for missing
 * values.
 */
const cities = {
  Fyrisvalla: [59.8586, 17.6389],
  Talmu: [59.3293, 18.0686],
  Älvstranden: [57.7089, 11.9746],
  Norrsken: [63.8258, 20.263],
  Øresund: [55.6761, 12.5683],
  Saimaa: [61.0587, 28.1887],
  Fjellheim: [60.3913, 5.3221],
} as const

const streets = ["Storgatan", "Kajen", "Torget", "Verkstadsgatan", "Parkvägen", "Stationsgatan"]

/**
 * What has to be written by hand for a company. The optional fields turn into null, or into false
 * for isPromoted, when they are left out.
 */
type Seed = {
  /**
   * Has to be unique, since jobs and ads find their company by it. It also ends up in office keys,
   * the mail address and the website, so a new key changes all of those, and it may only hold
   * characters that fit in a host name.
   */
  key: string
  /**
   * Pictures are asked for by name, so a company that is renamed asks for another logo and cover.
   */
  name: string
  industry: IndustryKey
  /**
   * A range from the career filter's own list. It is compared as text, so "51-200" matches that
   * very choice and no number inside it.
   */
  size: EmployeeCount
  oneliner: string
  /**
   * Blank lines, written as two line breaks, separate the paragraphs.
   */
  about: string
  /**
   * The order matters: a job takes its offices from the start of this list. Name a city once at
   * most, or two offices of the company share a key.
   */
  cities: City[]
  /** What students get there, and what the company says about it. */
  perks: [perkKey: string, description: string][]
  /**
   * Keys, not names. They are handed on as they are, without a check that such a subject area
   * exists.
   */
  subjectAreas: string[]
  funFacts?: string[]
  tags?: string[]
  videoUrl?: string
  isPromoted?: boolean
  /** The company has no page of its own. */
  hasNoProfile?: boolean
}

/** Gives students offers, but looks for nobody. */
const shop = { oneliner: "", about: "", cities: [], perks: [], subjectAreas: [], hasNoProfile: true }

/**
 * The order here is the order of the finished list. Seeds without a profile still need the texts
 * and lists that the type demands, but leave them empty, since createCompany never reads them.
 * Such a company can have ads, but no job: createJob counts on a profile.
 */
const seeds: Seed[] = [
  {
    key: "nordljus-energi",
    name: "Nordljus Energi",
    industry: "renewables_and_environment",
    size: "1001-5000",
    oneliner: "Wind, water and a little stubbornness.",
    about:
      "We keep the lights on from the coast to the mountains, and want the last coal plant around us gone before you retire.\n\nOur trainees spend their first week at sea, on a turbine. Nobody has to climb. Everybody does.",
    cities: ["Norrsken", "Fyrisvalla", "Fjellheim", "Øresund"],
    perks: [
      ["wellness", "5,000 SEK a year for whatever gets you moving."],
      ["flexible-hours", "The wind doesn't keep office hours either."],
      ["mentor", "Someone who has made all the mistakes before you."],
      ["bonus", "Shared equally, from the apprentice to the CEO."],
      ["extra-holiday", "Six weeks, and the day of the first snow."],
      ["fika", "Cinnamon buns. Every Friday. Non-negotiable."],
    ],
    subjectAreas: ["electrical-engineering", "mechanical-engineering", "economics"],
    funFacts: [
      "Our tallest turbine is named after the canteen's cook.",
      "One of our dams has its own choir, since the echo is so good.",
    ],
    tags: ["Climate", "Trainee programme", "Work outdoors", "Nordic", "English spoken", "Union friendly"],
    isPromoted: true,
  },
  {
    key: "kvarnby-banken",
    name: "Kvarnby Banken",
    industry: "banking",
    size: "501-1000",
    oneliner: "A bank that answers the phone.",
    about:
      "Founded by nineteen millers who didn't trust anybody else with their money. We still lend to people whom we have met.",
    cities: ["Fyrisvalla", "Talmu"],
    perks: [
      ["pension", "We start with your first month, also for part-time jobs."],
      ["shares", "Own a piece of the mill."],
      ["lunch", "Served at the long table, with people from other teams."],
    ],
    subjectAreas: ["economics", "law", "accounting"],
    funFacts: ["The vault holds a sourdough from 1911."],
  },
  {
    key: "pixelverket",
    name: "Pixelverket",
    industry: "computer_games",
    size: "51-200",
    oneliner: "Small games about big feelings.",
    about:
      "Sixty people, eleven games and one ghost in the server room. We hire for curiosity, and teach the rest.",
    cities: ["Talmu"],
    perks: [
      ["dog-friendly", "Three dogs, one of whom is in the credits."],
      ["remote-work", "Two days a week, or more if the ghost bothers you."],
      ["fika", "Bring a game, get a bun."],
    ],
    subjectAreas: ["computer-science"],
    funFacts: ["Every game hides a moose.", "Our first office was a sauna."],
    isPromoted: true,
  },
  {
    key: "havsro-medtech",
    name: "Havsro Medtech",
    industry: "medical_device",
    size: "201-500",
    oneliner: "Calmer operations, for patients and surgeons.",
    about: "We build instruments that listen. Last year they were there at 84,000 operations.",
    cities: ["Älvstranden", "Øresund"],
    perks: [
      ["health-insurance", "For you and your family."],
      ["gym", "With a view of the harbour."],
    ],
    subjectAreas: ["mechanical-engineering", "computer-science"],
  },
  {
    key: "granit-och-gran",
    name: "Granit & Gran Arkitekter",
    industry: "architecture_and_planning",
    size: "11-50",
    oneliner: "Houses that were always meant to stand there.",
    about: "We draw schools, saunas and the occasional bridge. All by hand first.",
    cities: ["Älvstranden"],
    perks: [["extra-holiday", "A study trip each May, to look at other people's staircases."]],
    subjectAreas: ["civil-engineering"],
  },
  {
    key: "tidvattnet-logistik",
    name: "Tidvattnet Logistik",
    industry: "logistics_and_supply_chain",
    size: "5001-10000",
    oneliner: "It will be there on Tuesday.",
    about: "Ships, trains and 400 cargo bikes. Somebody has to plan all that: why not you?",
    cities: ["Älvstranden", "Øresund", "Saimaa", "Fjellheim", "Talmu"],
    perks: [
      ["flexible-hours", "Early birds and night owls both get a ship."],
      ["pension", "Above the collective agreement."],
      ["lunch", "The canteen is on a boat."],
    ],
    subjectAreas: ["logistics", "industrial-engineering"],
    isPromoted: true,
  },
  {
    key: "humlan-media",
    name: "Humlan Media",
    industry: "online_media",
    size: "11-50",
    oneliner: "News that fits between two stops.",
    about: "We explain the world in ninety seconds, and then again properly for those who want more.",
    cities: ["Talmu", "Norrsken"],
    perks: [["remote-work", "From wherever the story is."]],
    subjectAreas: ["marketing"],
  },
  {
    key: "fjord-robotics",
    name: "Fjord Robotics",
    industry: "industrial_automation",
    size: "51-200",
    oneliner: "Robots for work that nobody misses.",
    about: "Our machines clean fish farms, tunnels and one very patient submarine.",
    cities: ["Fjellheim"],
    perks: [
      ["mentor", "Your own engineer for the first year."],
      ["gym", "And a climbing wall that the robots built."],
    ],
    subjectAreas: ["computer-science", "electrical-engineering"],
  },
  {
    key: "sisu-saimaa",
    name: "Sisu Saimaa",
    industry: "food_production",
    size: "201-500",
    oneliner: "Rye, berries and patience.",
    about: "Bread for half of Finland before seven in the morning.",
    cities: ["Saimaa"],
    perks: [["lunch", "Fresh from the oven."]],
    subjectAreas: ["chemical-engineering", "marketing"],
  },
  {
    key: CompanyKey.Talvenor,
    name: "Talvenor",
    industry: "leisure_travel_and_tourism",
    size: "2-10",
    oneliner: "Winter, but on purpose.",
    about: "Trips for students who think that minus twenty is a number like any other.",
    cities: ["Norrsken"],
    perks: [["extra-holiday", "Obviously."]],
    subjectAreas: ["marketing"],
    funFacts: [
      "Our founder has never owned an umbrella.",
      "The office thermostat stops at fifteen degrees.",
      "One of our facts doesn't stand quite straight.",
    ],
  },
  {
    key: CompanyKey.Kivo,
    name: "Kivo",
    industry: "internet",
    size: "11-50",
    oneliner: "The app that you are looking at.",
    about: "We make student life easier, and are students ourselves more often than not.",
    cities: ["Fyrisvalla"],
    perks: [["fika", "With the people who read your feedback."]],
    subjectAreas: ["computer-science"],
  },
  {
    key: CompanyKey.Quazzo,
    name: "Quazzo",
    industry: "events_services",
    size: "11-50",
    oneliner: "The stage is up before you wake.",
    about:
      "We bring light, sound and a roof to wherever students want to dance, and take it all down by noon.",
    cities: ["Talmu", "Fyrisvalla"],
    perks: [
      ["flexible-hours", "Nights, mostly."],
      ["fika", "At four in the morning, when the last truck has left."],
    ],
    subjectAreas: ["electrical-engineering"],
  },
  {
    key: "byggmastare-lund",
    name: "Byggmästare Lund",
    industry: "construction",
    size: "0-1",
    oneliner: "",
    about: "",
    cities: [],
    perks: [],
    subjectAreas: [],
    hasNoProfile: true,
  },
  { ...shop, key: "angan-kaffebar", name: "Ångan Kaffebar", industry: "restaurants", size: "2-10" },
  { ...shop, key: "klatterhuset", name: "Klätterhuset", industry: "sports", size: "11-50" },
  {
    ...shop,
    key: CompanyKey.Quovista,
    name: "Quovista",
    industry: "leisure_travel_and_tourism",
    size: "51-200",
  },
  { ...shop, key: "brovanta", name: "Brovanta", industry: "insurance", size: "1001-5000" },
  { ...shop, key: CompanyKey.Korvex, name: "Korvex", industry: "consumer_electronics", size: "1001-5000" },
]

/**
 * Places an office near the middle of its city. Each draw gets a text of its own, made of the
 * company, the city and a last word such as "street" or "north", so that the house number isn't
 * drawn with the same text as the street or the position.
 */
const createOffice = (companyKey: string, city: City) => {
  const seed = `${companyKey} ${city}`
  const [latitude, longitude] = cities[city]
  // Rounded down to an index: 3.7 gives 3, which is Verkstadsgatan. Rounding to the nearest could
  // give 6, one past the last street, and the address would begin with "undefined".
  const street = streets[Math.floor(between(`${seed} street`, 0, streets.length))]
  return {
    officeLocationKey: `${companyKey}--${city.toLowerCase()}`,
    address: `${street} ${Math.round(between(`${seed} number`, 1, 80))}, ${city}`,
    latitude: latitude + between(`${seed} north`, -0.02, 0.02),
    longitude: longitude + between(`${seed} east`, -0.04, 0.04),
    label: city,
  }
}

/**
 * The page that students see of a company. The first employment type is kept for everyone, so that
 * no profile ends up without one; each of the others stays if its draw is below 0.5. The draws
 * don't look at the company's job ads. Perks carry their position as index, so their order
 * survives even if they are sorted elsewhere. The website has no slash at its end, because jobs
 * append their own path to it.
 */
const createProfile = (seed: Seed) => ({
  companyProfileKey: `${seed.key}--profile`,
  coverImage: image("landscape", seed.name),
  contactEmail: `students@${seed.key.toLowerCase()}.example`,
  contactPhone: null,
  employmentTypes: EMPLOYMENT_TYPES.filter(
    (type, index) => index === 0 || fraction(`${seed.key} ${type}`) < 0.5,
  ),
  officeLocations: seed.cities.map((city) => createOffice(seed.key, city)),
  oneliner: seed.oneliner,
  perks: seed.perks.map(([perkKey, description], index) => ({ perkKey, description, index })),
  websiteUrl: `https://${seed.key.toLowerCase()}.example`,
  about: seed.about,
  funFacts: seed.funFacts ?? null,
  subjectAreaKeys: seed.subjectAreas,
  videoUrl: seed.videoUrl ?? null,
})

/**
 * Turns a seed into the company that the app gets. The profile is undefined, not empty, for a
 * company without a page, and the career filter then treats it as one without perks or employment
 * types. The key itself keeps its capitals; only the copies inside links are put in lower case, so
 * look companies up by companyKey.
 */
const createCompany = (seed: Seed) => ({
  companyKey: seed.key,
  name: seed.name,
  logo: image("logo", seed.name),
  industry: seed.industry,
  employeeCount: seed.size,
  isPromoted: seed.isPromoted ?? false,
  companyProfile: seed.hasNoProfile ? undefined : createProfile(seed),
  tags: seed.tags ?? null,
  facebookUrl: null,
  easterUrl: null,
  instagramUrl: `https://www.instagram.com/example.${seed.key.toLowerCase()}`,
  linkedinUrl: `https://www.linkedin.com/company/example-${seed.key.toLowerCase()}`,
  tiktokUrl: null,
  twitterUrl: null,
  youtubeUrl: null,
})

/**
 * Follows from what createCompany returns, so a field added there is known to the career filter
 * and the jobs at once.
 */
export type Company = ReturnType<typeof createCompany>

/**
 * Each call makes new company objects, but tags, fun facts and subject areas are the seeds' own
 * arrays. Replace them rather than change them in place, or the change turns up in later lists
 * too.
 */
export const createCompanies = (): Company[] => seeds.map(createCompany)
