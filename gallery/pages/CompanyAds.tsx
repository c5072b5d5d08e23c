/*
 * Renders the same three sample ads in the feed module and in the different card forms, together
 * with the promotion header and footer. The ads are made once, when the module loads, and are
 * passed along by reference, so a difference between two cards with the same ad comes from the
 * card or its props.
 */
import {
  CompanyAdCard,
  CompanyPromotionFooter,
  CompanyPromotionHeader,
  Screen,
  SneakyBoosterCard,
  SneakyBoosterFeedCard,
} from "@/components/ComponentsIndex"
import { CareerAdsFeedModule } from "@/modules/ModulesIndex"
import { CompanyKey } from "@/theme/wellKnownKeys"
import { sampleCompanyAd } from "../samples/companyAds"

/**
 * The ordinary case, with a title and a company name that are both short.
 */
const short = sampleCompanyAd("Write your thesis with us", "bank", "Kvarnby Banken", 0)
/**
 * Both the title and the company name are long, so that wrapping or cutting is visible in each
 * card that gets this ad.
 */
const long = sampleCompanyAd(
  "A trainee programme for everybody who would rather be at sea than in an office, even in November",
  "shipping",
  "The Association of Independent Northern Shipping Companies",
  2,
)
/**
 * Takes its company key from the well-known keys rather than from a free string as the other two
 * do, so code that compares against that key will match this ad.
 */
const own = sampleCompanyAd("Help us to make Kivo better", CompanyKey.Kivo, "Kivo", 1)

export const CompanyAds = () => (
  <Screen preset="scroll">
    <CareerAdsFeedModule companyAds={[short, long, own]} />
    <SneakyBoosterCard companyAd={short} removeBorder paddingHorizontal="screenPadding" />
    <SneakyBoosterCard companyAd={long} paddingHorizontal="screenPadding" />
    <CompanyPromotionHeader />
    <CompanyPromotionFooter />
    <CompanyPromotionHeader plural />
    <CompanyAdCard companyAd={short} marginHorizontal="screenPadding" />
    <CompanyAdCard companyAd={long} share={0.7} margin="screenPadding" />
    <CompanyAdCard companyAd={own} share={0.7} margin="screenPadding" />
    <SneakyBoosterFeedCard companyAd={long} />
  </Screen>
)
