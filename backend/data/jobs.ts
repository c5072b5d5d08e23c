/*
 * Builds the job ads from seeds and from the companies that placed them. A seed gives the title,
 * the kind of work and the first lines; the company's profile gives offices, website and mail
 * address, and the seed's place in the list decides the age of the ad and which details are
 * missing. The companies must therefore exist first. The career filter reads the employment type,
 * work model and offices of the result.
 */
import type { EmploymentType } from "../../app/services/api/career-filter/employmentTypes"
import type { WorkModel } from "../../app/services/api/career-filter/workModels"
import { CompanyKey } from "../../app/theme/wellKnownKeys"
import { image } from "../pictures/image"
import { between, pick } from "../pictures/pick"
import type { Company } from "./companies"

/**
 * In milliseconds, the unit of Date.now().
 */
const DAY = 24 * 60 * 60 * 1000

/**
 * Names the company by its key, which must belong to one with a profile. Leaving out the number of
 * offices means one, while 0 means a job that isn't tied to a place.
 */
type Seed = [
  key: string,
  companyKey: string,
  title: string,
  employmentType: EmploymentType,
  workModel: WorkModel,
  /** What the ad begins with. */
  pitch: string,
  /** How many of the company's offices look for someone. */
  officeCount?: number,
]

/** The latest first. */
const seeds: Seed[] = [
  [
    "turbine-summer",
    "nordljus-energi",
    "Summer on the turbines",
    "summer_job",
    "onsite",
    "Spend ten weeks with the crew that keeps our wind farms turning. You check blades, read sensors and see the sun rise over the sea more often than you planned.",
    2,
  ],
  [
    "game-programmer",
    "pixelverket",
    "Junior game programmer",
    "fulltime",
    "hybrid",
    "We need someone who can make a moose walk through snow so that people believe the snow. C++ helps. So does having met a moose.",
  ],
  [
    "bank-advisor",
    "kvarnby-banken",
    "Student advisor at weekends",
    "parttime",
    "onsite",
    "Help other students with their first account, their first card and their first budget. Every second weekend, at the counter by the mill.",
  ],
  [
    "surgery-thesis",
    "havsro-medtech",
    "Thesis: instruments that hear when something is wrong",
    "thesis",
    "hybrid",
    "84,000 operations, each with a soundtrack. Can a model tell from it that a tool needs service before the surgeon notices?",
    2,
  ],
  [
    "cargo-bikes",
    "tidvattnet-logistik",
    "Trainee in route planning for 400 cargo bikes, three ferries and a very punctual ship",
    "fulltime",
    "hybrid",
    "Eighteen months in three cities. You begin on a bike, go on to the harbour, and end where the routes are drawn.",
    4,
  ],
  [
    "tunnel-robots",
    "fjord-robotics",
    "Robotics intern",
    "internship",
    "onsite",
    "Our robots are good at tunnels and bad at stairs. Be with us for a term and mend that.",
  ],
  [
    "reporter",
    "humlan-media",
    "Reporter for student life",
    "parttime",
    "remote",
    "Ninety seconds a story, two stories a week. From wherever the story is.",
    0,
  ],
  [
    "app-developer",
    CompanyKey.Kivo,
    "App developer beside your studies",
    "parttime",
    "hybrid",
    "You use the app every day and have opinions about it. Come and put them in.",
  ],
  [
    "baker",
    "sisu-saimaa",
    "Night baker, summer",
    "summer_job",
    "onsite",
    "The ovens go on at one. By seven half of Finland has breakfast, and you have the day off.",
  ],
  [
    "staircase",
    "granit-och-gran",
    "Architecture internship: schools and saunas",
    "internship",
    "onsite",
    "You draw by hand for the first month. Then you may keep doing it.",
  ],
  [
    "snow-guide",
    CompanyKey.Talvenor,
    "Guide for winter trips",
    "parttime",
    "onsite",
    "You like minus twenty, and can explain it to people who don't.",
  ],
  [
    "grid-analyst",
    "nordljus-energi",
    "Analyst for tomorrow's power grid",
    "fulltime",
    "hybrid",
    "On a windy Sunday we make more power than anybody needs. Find out what to do with it.",
    3,
  ],
  [
    "dam-internship",
    "nordljus-energi",
    "Internship with the people who look after our dams",
    "internship",
    "onsite",
    "You walk, measure and listen. One of the dams has a choir, and you may join it.",
    1,
  ],
  [
    "sound-designer",
    "pixelverket",
    "Sound designer, part-time",
    "parttime",
    "remote",
    "Footsteps, doors and one ghost. You record most of it in your kitchen.",
  ],
  [
    "credit-thesis",
    "kvarnby-banken",
    "Thesis: what a fair loan looks like",
    "thesis",
    "hybrid",
    "Our oldest loan book is from 1911. Compare how people were judged then and now.",
  ],
  [
    "harbour-summer",
    "tidvattnet-logistik",
    "Summer at the harbour",
    "summer_job",
    "onsite",
    "Containers, cranes and a canteen on a boat. We teach you all but the whistling.",
    2,
  ],
  [
    "mechanic",
    "fjord-robotics",
    "Apprentice in mechatronics",
    "apprenticeship",
    "onsite",
    "Three years, four workshops, and a submarine that needs patience.",
  ],
  [
    "battery-thesis",
    "nordljus-energi",
    "Thesis: what old bus batteries are still good for",
    "thesis",
    "remote",
    "Four hundred of them stand in a hall in Norrsken. Tell us which can keep a village warm.",
    1,
  ],
  [
    "quality",
    "havsro-medtech",
    "Quality engineer for people who read manuals",
    "fulltime",
    "onsite",
    "Every instrument passes your desk before it passes a door to an operating room.",
  ],
  [
    "video",
    "humlan-media",
    "Video intern",
    "internship",
    "hybrid",
    "You cut, caption and argue about the first three seconds.",
  ],
]

/**
 * Ads take these from the top, two to four of them, so the first two appear wherever there are
 * qualifications. With fewer than four entries some ads would get a shorter list than intended.
 */
const qualifications = [
  "You study, or have just finished",
  "You speak English, and a Nordic language or the wish to learn one",
  "You ask when something isn't clear",
  "You have worked in a group that disagreed, and liked it",
]

const contacts = ["Elsa Lindqvist", "Johan Berg", "Aino Salonen", "Ingrid Solheim", "Mikkel Krogh"]

/**
 * Takes the companies first and returns a function that map can call with seed and position. The
 * position does much of the work: at index 2 the ad has no link to apply, all four qualifications
 * and a phone number; at index 4 the qualifications are null. A seed put in the middle shifts
 * these details for the ones after it.
 */
const createJob = (companies: Company[]) => (seed: Seed, index: number) => {
  const [jobKey, companyKey, title, employmentType, workModel, pitch, officeCount = 1] = seed
  // Throws if the company is missing or has no profile, and then no job list is made.
  const profile = companies.find((company) => company.companyKey === companyKey)!.companyProfile!
  // The first offices in the company's order: 4 for the cargo bikes gives Älvstranden, Øresund,
  // Saimaa and Fjellheim, but not Talmu. A number above what the company has simply gives all.
  // These are the company's own office objects, so a change to one shows in both places.
  const offices = profile.officeLocations.slice(0, officeCount)
  // Dates count from the moment of the call. The start goes back 1.6 days for each place in the
  // list, plus a tenth of a day: index 0 began 2.4 hours ago, index 1 1.7 days ago and index 19
  // 30.5 days ago. That keeps the dates in step with the order of the seeds. The end is drawn from
  // the key, 6 to 60 days ahead.
  return {
    jobKey,
    companyKey,
    title,
    coverImage: image("landscape", title),
    employmentType,
    workModel,
    startDate: Date.now() - Math.round((index * 1.6 + 0.1) * DAY),
    officeLocations: offices.length > 0 ? offices : null,
    description: `${pitch}\n\nYou get a colleague who has time for you, real work from the first week, and a say in how it is done. We read applications as they come in, so don't wait for the last day.\n\nMore about us: ${profile.websiteUrl}`,
    endDate: Date.now() + Math.round(between(jobKey, 6, 60) * DAY),
    // Every third company only takes applications by mail.
    originalJobUrl: index % 3 === 2 ? null : `${profile.websiteUrl}/jobs/${jobKey}`,
    qualifications: index % 5 === 4 ? null : qualifications.slice(0, 2 + (index % 3)),
    contactName: pick(`${jobKey} contact`, contacts),
    contactEmail: profile.contactEmail,
    contactPhone: index % 2 === 0 ? "+46 70 174 06 35" : null,
  }
}

/**
 * Unwrapped twice, since createJob returns a function and only that one returns the job.
 */
export type Job = ReturnType<ReturnType<typeof createJob>>

/**
 * Pass the same companies that the rest of the backend uses, so that the offices in jobs and
 * profiles agree.
 */
export const createJobs = (companies: Company[]): Job[] => seeds.map(createJob(companies))
