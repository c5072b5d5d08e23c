/*
 * Lists the ads that companies show to students, each with a banner and perhaps a link. Short
 * seeds name the company by key, and the exported function turns them into full objects on each
 * call.
 */
import { BoosterKey, CompanyKey } from "../../app/theme/wellKnownKeys"
import { image } from "../pictures/image"

type Seed = [companyAdKey: string, companyKey: string, title: string, url?: string]

const seeds: Seed[] = [
  ["ad-turbine", "nordljus-energi", "Spend your summer on top of a wind turbine"],
  [
    "ad-game-jam",
    "pixelverket",
    "48 hours, one game: sign up for our jam",
    "https://pixelverket.example/jam",
  ],
  ["ad-tuesday", "tidvattnet-logistik", "Trainee programme: plan 400 cargo bikes and a ship"],
  [
    "ad-first-salary",
    "kvarnby-banken",
    "What to do with your first salary",
    "https://kvarnby-banken.example/salary?from=kivo&for=students",
  ],
  ["ad-thesis", "havsro-medtech", "Write your thesis with surgeons"],
  [
    BoosterKey.BrovantaAug24Test,
    "brovanta",
    "Insure your bike before somebody else rides it",
    "https://brovanta.example/students",
  ],
  ["ad-kivo", CompanyKey.Kivo, "Help us to make Kivo better", "https://www.kivo.example/feedback"],
]

/**
 * An ad without a link gets null, through the default. The banner is asked for by the ad's key, so
 * two ads of one company needn't share a picture.
 */
export const createCompanyAds = () =>
  seeds.map(([companyAdKey, companyKey, title, url = null]) => ({
    companyAdKey,
    companyKey,
    bannerImage: image("landscape", companyAdKey),
    title,
    url,
  }))

export type CompanyAd = ReturnType<typeof createCompanyAds>[number]
