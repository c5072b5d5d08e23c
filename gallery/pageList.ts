/*
 * Ties the names used in the address to the components they show. `Contents` turns the keys into
 * links, and `Gallery` looks the requested one up and falls back to `Contents` when it finds
 * nothing. The imports are static, so opening one page loads the modules of all others too, and an
 * error while one of them loads stops the whole gallery. Most entries come from `./pages`; the
 * maintenance, network trouble and update screens are the app's own, shown without a wrapper.
 */
import type { ComponentType } from "react"
import { MaintenanceScreen, NetworkTroubleScreen, UpdateScreen } from "@/screens/ScreensIndex"
import { Activities, FeedActivities } from "./pages/Activities"
import { Avatars } from "./pages/Avatars"
import { Badges } from "./pages/Badges"
import { Banners } from "./pages/Banners"
import { Buttons } from "./pages/Buttons"
import { Carousels } from "./pages/Carousels"
import { Choices } from "./pages/Choices"
import { Codes } from "./pages/Codes"
import { Comments } from "./pages/Comments"
import { Companies } from "./pages/Companies"
import { CompanyAds } from "./pages/CompanyAds"
import { Cover, ShortCover } from "./pages/Cover"
import { Details } from "./pages/Details"
import { ErrorPage } from "./pages/ErrorPage"
import { Fields } from "./pages/Fields"
import { Folding } from "./pages/Folding"
import { Forms } from "./pages/Forms"
import { Headers } from "./pages/Headers"
import { Icons } from "./pages/Icons"
import { Images } from "./pages/Images"
import { Jobs } from "./pages/Jobs"
import { EmptyLists, Lists, Skeletons } from "./pages/Lists"
import { MapAreas } from "./pages/MapAreas"
import { Maps } from "./pages/Maps"
import { MapScreenPage } from "./pages/MapScreenPage"
import { LongTexts, LongWords } from "./pages/LongTexts"
import { Memberships } from "./pages/Memberships"
import { Offers } from "./pages/Offers"
import { Overlays } from "./pages/Overlays"
import { Pagers } from "./pages/Pagers"
import { Posts } from "./pages/Posts"
import { Reactions } from "./pages/Reactions"
import { Scanner } from "./pages/Scanner"
import { Sheets } from "./pages/Sheets"
import { SmallButtons } from "./pages/SmallButtons"
import { Surveys } from "./pages/Surveys"
import { Tabs } from "./pages/Tabs"
import { Texts } from "./pages/Texts"
import { Tickets } from "./pages/Tickets"
import { Toasters } from "./pages/Toasters"
import { ScrollableTopTabs, TopTabs } from "./pages/TopTabs"
import { Videos } from "./pages/Videos"
import { Zoom } from "./pages/Zoom"

/**
 * A new page needs its import and a key here, nothing more. The links follow the order of these
 * lines. A key goes into the address unencoded, so keep to letters and hyphens: `a&b` would be
 * read back as `a` and lead to the contents. The type asks for components that work without props
 * of their own. Modules with several pages, such as `Lists`, have one key for each.
 */
export const pages: Record<string, ComponentType> = {
  activities: Activities,
  "activities-feed": FeedActivities,
  avatars: Avatars,
  badges: Badges,
  banners: Banners,
  buttons: Buttons,
  carousels: Carousels,
  choices: Choices,
  codes: Codes,
  comments: Comments,
  companies: Companies,
  "company-ads": CompanyAds,
  cover: Cover,
  "cover-short": ShortCover,
  details: Details,
  error: ErrorPage,
  fields: Fields,
  folding: Folding,
  forms: Forms,
  headers: Headers,
  icons: Icons,
  images: Images,
  jobs: Jobs,
  lists: Lists,
  "lists-empty": EmptyLists,
  "long-texts": LongTexts,
  "long-words": LongWords,
  maintenance: MaintenanceScreen,
  "map-areas": MapAreas,
  "map-screen": MapScreenPage,
  maps: Maps,
  memberships: Memberships,
  "network-trouble": NetworkTroubleScreen,
  offers: Offers,
  overlays: Overlays,
  pagers: Pagers,
  posts: Posts,
  reactions: Reactions,
  scanner: Scanner,
  sheets: Sheets,
  skeletons: Skeletons,
  "small-buttons": SmallButtons,
  surveys: Surveys,
  tabs: Tabs,
  texts: Texts,
  tickets: Tickets,
  toasters: Toasters,
  "top-tabs": TopTabs,
  "top-tabs-scrollable": ScrollableTopTabs,
  update: UpdateScreen,
  videos: Videos,
  zoom: Zoom,
}
