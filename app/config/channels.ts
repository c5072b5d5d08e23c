/*
 * Puts together the settings of each release channel from two groups of servers. Development and
 * testing share the local backend, while staging, backdoor and production share the production
 * servers. Within a group, channels differ only in their name and app identifiers, so a change to
 * a group reaches all of its channels.
 */
import type { ChannelConfig } from "./ChannelConfig"
import { appIdentifiers } from "./appIdentifiers"
import { LOCAL_BACKEND_URL, TEST_LINKS_ROOT_URL } from "./testServers"

/**
 * Leaves out what each channel adds for itself. A group that lacks any other setting doesn't
 * compile.
 */
type ServerGroup = Omit<ChannelConfig, "APP_ENV" | "BUNDLE_ID" | "PACKAGE_NAME">

/**
 * Spread first into both groups, so a key that a group sets itself would win over the one here.
 */
const sharedByAll = {
  BRANCH_ROOT_URL: "https://link.kivo.example",
  DYNAMIC_LINKS_FALLBACK_URL: "https://www.kivo.example/app-required",
  GUARDED_SCHOOL_KEYS: ["-KqgTRAYh2diOyp5pUPg"],
  NON_STUDENT_ZYR_NODE_KEYS: [
    "af8285cd-87be-42aa-9414-f6a750052746",
    "dqKyNViIHGUPpwlG4iMU",
    "fcc2779a-d6b4-4f0d-9da8-bb8d2a5def03",
    "a85521a3-539d-49f4-a5ac-e015993852a9",
  ],
  NON_STUDENT_SUBJECT_AREA_KEY: "05c7cc8d-7ace-5979-a4e8-8934d8ec6dbb",
  HUNT_GIVEAWAY: {
    url: "https://www.quovista.example/giveaway",
    domain: "quovista.example",
    campaign: "kivo-hunt",
  },
  PINNED_MEMBERSHIP_TYPE_KEY: "13cd7954-ada6-4cee-990f-0914c0652dde",
  PINNED_COMPANY_AD_KEYS: ["3f4f4c22-cc7e-4688-aaa2-fd09da0bddae"],
  PLG_OFFER_KEY: "ad87efb6-7335-408d-aff5-b3abc8833689",
}

const serverUrls = (baseUrl: string) => ({
  SERVER_BASE_URL: baseUrl,
  API_URL: `${baseUrl}/student-app`,
  AUTH_URL: `${baseUrl}/auth`,
  WS_API_URL: `${baseUrl.replace(/^http/, "ws")}/student-app`,
})

/**
 * Each group adds the serverUrl that completes this.
 */
const insuranceCampaign = {
  placement: "N379402.5149260KIVOSE/B30169029.381907127",
  adId: 572958660,
  creativeId: 194861317,
}

/**
 * There are no signing keys here, so a lookup by country gives undefined, as the type allows.
 */
const testServers: ServerGroup = {
  ...sharedByAll,
  ...serverUrls(LOCAL_BACKEND_URL),
  DYNAMIC_LINKS_ROOT_URL: TEST_LINKS_ROOT_URL,
  STUD_DASH_URL: `${LOCAL_BACKEND_URL}/student-portal`,
  COMP_DASH_URL: `${LOCAL_BACKEND_URL}/company-dashboard`,
  REDIRECT_ROOT_URL: `${LOCAL_BACKEND_URL}/redirect`,
  WEBSITE_ROOT_URL: `${LOCAL_BACKEND_URL}/website`,
  INSURANCE_CAMPAIGN: { ...insuranceCampaign, serverUrl: LOCAL_BACKEND_URL },
  PLG_OFFER_CATEGORY_KEY: "e44fbbcc-c8b8-460e-a803-a51b9e2e5a94",
  KORVEX_ROOT_URL: `${LOCAL_BACKEND_URL}/website/korvex`,
  KORVEX_SECRET_KEYS: {},
}

/**
 * The defaults follow ||, so a variable that is set but empty falls back too. The signing keys
 * have no default: a country whose variable is unset has an undefined key.
 */
const productionServers: ServerGroup = {
  ...sharedByAll,
  ...serverUrls(process.env.EXPO_PUBLIC_PRODUCTION_SERVER_URL || "https://api.kivo.example"),
  DYNAMIC_LINKS_ROOT_URL: "https://app.kivo.example",
  STUD_DASH_URL: "https://portal.kivo.example",
  COMP_DASH_URL: "https://companies.kivo.example",
  REDIRECT_ROOT_URL: "https://go.kivo.example/redirect",
  WEBSITE_ROOT_URL: process.env.EXPO_PUBLIC_WEBSITE_ROOT_URL || "https://www.kivo.example",
  INSURANCE_CAMPAIGN: {
    ...insuranceCampaign,
    serverUrl: process.env.EXPO_PUBLIC_AD_SERVER_URL || "https://ads.kivo.example",
  },
  PLG_OFFER_CATEGORY_KEY: "8ad712dd-cbcd-4dcd-af59-3862a3eeafcf",
  KORVEX_ROOT_URL: process.env.EXPO_PUBLIC_KORVEX_ROOT_URL || "https://shop.korvex.example",
  KORVEX_SECRET_KEYS: {
    se: process.env.EXPO_PUBLIC_KORVEX_SECRET_KEY_SE,
    dk: process.env.EXPO_PUBLIC_KORVEX_SECRET_KEY_DK,
    fi: process.env.EXPO_PUBLIC_KORVEX_SECRET_KEY_FI,
    no: process.env.EXPO_PUBLIC_KORVEX_SECRET_KEY_NO,
  },
}

/**
 * The check with satisfies keeps the exact channel names in the type, and installChannel relies on
 * them for its lookup. A name added here also needs its identifiers in appIdentifiers.
 */
export const channels = {
  development: { APP_ENV: "development", ...testServers, ...appIdentifiers.development },
  testing: { APP_ENV: "testing", ...testServers, ...appIdentifiers.testing },
  staging: { APP_ENV: "staging", ...productionServers, ...appIdentifiers.staging },
  backdoor: { APP_ENV: "backdoor", ...productionServers, ...appIdentifiers.backdoor },
  production: { APP_ENV: "production", ...productionServers, ...appIdentifiers.production },
} satisfies Record<string, ChannelConfig>
