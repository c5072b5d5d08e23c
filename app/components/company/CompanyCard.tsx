/*
 * Lays out a company as one large pressable: logo and name, pitch, employment types, and a bottom
 * row of perks and buttons. The whole card takes the owner's press, while the menu and follow
 * buttons inside it take their own; the display parts let touches through by means of
 * pointerEvents. Record context and connect dialogs are provided around the card, so that the
 * buttons in it can use both. Each section observes the company by itself.
 */
import { memo } from "react"
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"
import { Text } from "@/components/text/Text"
import type { CompanyWithProfile } from "@/models/company/CompanyModel"
import { TOP_PERK_COUNT } from "@/models/company/CompanyProfileModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { SEPARATOR_WIDTH } from "@/theme/ThemeIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { COMPANY_CARD_HEIGHT } from "./companyCardLayout"
import { CompanyCardMenuButton } from "./CompanyCardMenuButton"
import { CompanyFollowButton } from "./CompanyFollowButton"
import { ConnectDialogProvider } from "./connect/ConnectDialogProvider"
import { ConnectedIndicator } from "./connect/ConnectedIndicator"
import { EmploymentTypeBadge } from "./EmploymentTypeBadge"
import { MoreHint } from "./MoreHint"
import { PromotedStrip } from "./PromotedStrip"

/**
 * A minimum: a name of two lines with an industry below may make the header taller.
 */
const HEADER_HEIGHT = 63
const LOGO_SIZE = 48
/**
 * Used both to cut the list and to count the rest, so five types give three badges and a hint of
 * two.
 */
const EMPLOYMENT_TYPE_DISPLAY_MAX_COUNT = 3

type SectionProps = { company: CompanyWithProfile }

/**
 * With "box-none" a touch beside the menu button falls through to the card, while the button still
 * gets its own. The logo and texts are hidden from screen readers because the card's label already
 * says the name and industry.
 */
const Header = observer(({ company, hasSeparator }: SectionProps & { hasSeparator: boolean }) => (
  <Box
    flexDirection="row"
    alignItems="center"
    gap="relatedContentMargin"
    minHeight={HEADER_HEIGHT}
    paddingTop="containerPaddingMd"
    borderTopWidth={hasSeparator ? SEPARATOR_WIDTH : 0}
    borderColor="separator"
    pointerEvents="box-none"
  >
    <Box
      flex={1}
      flexDirection="row"
      alignItems="center"
      gap="relatedContentMargin"
      aria-hidden
      pointerEvents="none"
    >
      <Avatar size={LOGO_SIZE} source={company.logo.get("md")} recyclingKey={company.key} />
      <Box flex={1}>
        <Text variant="bodySmBold" text={company.name} numberOfLines={2} />
        {company.industry && (
          <Text variant="bodySm" color="textSecondary" text={company.industry.name} numberOfLines={1} />
        )}
      </Box>
    </Box>
    <Box alignSelf="flex-start">
      <CompanyCardMenuButton company={company} />
    </Box>
  </Box>
))

/**
 * Grows to fill the height that the card's minimum leaves over. Line breaks are removed, not
 * replaced, so "Money\r\nfor" becomes "Moneyfor"; the text may still wrap to a second line.
 */
const PitchLine = memo(({ text }: { text: string }) => (
  <Box flexGrow={1} justifyContent="center" pointerEvents="none">
    <Text variant="bodySm" fontSize={12.5} text={text.replace(/[\r\n]+/g, "")} numberOfLines={2} />
  </Box>
))
// An arrow function inside memo has no name of its own for developer tools to show.
PitchLine.displayName = "PitchLine"

// Badges and perks go by their places, so that a row that the list reuses keeps their views.
const EmploymentTypes = observer(({ company: { profile } }: SectionProps) => (
  <Box
    flexDirection="row"
    flexWrap="wrap"
    alignItems="center"
    gap="relatedContentMargin"
    pointerEvents="none"
  >
    {profile.employmentTypes.slice(0, EMPLOYMENT_TYPE_DISPLAY_MAX_COUNT).map((employmentType, place) => (
      <EmploymentTypeBadge key={place} employmentType={employmentType} flexShrink={1} />
    ))}
    <MoreHint count={profile.employmentTypeCount - EMPLOYMENT_TYPE_DISPLAY_MAX_COUNT} />
  </Box>
))

/**
 * Font scaling is off because each emoji sits in a box of fixed size. The hint is counted from the
 * company's full perk count, not from the list shown: six perks with room for five leave one.
 */
const TopPerks = observer(({ company: { profile } }: SectionProps) => (
  <Box flex={1} flexDirection="row" alignItems="center" overflow="hidden" pointerEvents="none">
    {profile.topPerks.map(({ name, emoji }, place) => (
      <Box
        key={place}
        role="img"
        aria-label={name}
        width={32}
        height={40}
        alignItems="center"
        justifyContent="center"
      >
        <Text text={emoji} fontFamily="System" fontSize={20} lineHeight={28.8} allowFontScaling={false} />
      </Box>
    ))}
    <MoreHint count={profile.perkCount - TOP_PERK_COUNT} />
  </Box>
))

/**
 * The card builds its label and content itself, so callers can't pass them. Other props are spread
 * after the card's defaults and override them, such as the background or minimum height.
 */
export type CompanyCardProps = Omit<CardPressableProps, "aria-label" | "children"> & {
  company: CompanyWithProfile
  /**
   * Drops just the line above the header; its padding and minimum height stay.
   */
  removeSeparator?: boolean
}

/** A company in a vertical list. Its owner says what a press does. */
export const CompanyCard = observer(({ company, removeSeparator = false, ...rest }: CompanyCardProps) => {
  // The sheet over the map shows the company while its card waits behind the map.
  const isInSheet = useStores().companyStore.selectedCompany === company
  // The connected indicator is keyed by company, so a row reused for another company mounts a
  // fresh one instead of carrying over state. The promoted strip stands beside the pressable, not
  // in it, and takes its width from the card.
  return (
    <RecordContextProvider context={["comp", "crd"]}>
      <ConnectDialogProvider company={company} isCovered={isInSheet}>
        <Box flexDirection="row">
          <CardPressable
            aria-label={company.industry ? `${company.name}, ${company.industry.name}` : company.name}
            flex={1}
            minHeight={COMPANY_CARD_HEIGHT}
            paddingHorizontal="screenPadding"
            paddingBottom="containerPaddingMd"
            backgroundColor="background"
            {...rest}
          >
            <Header company={company} hasSeparator={!removeSeparator} />
            <PitchLine text={company.profile.oneliner} />
            <EmploymentTypes company={company} />
            <Box
              flexDirection="row"
              alignItems="center"
              gap="relatedContentMarginLg"
              pointerEvents="box-none"
            >
              <TopPerks company={company} />
              {company.isConnected && <ConnectedIndicator key={company.key} company={company} />}
              <CompanyFollowButton company={company} />
            </Box>
          </CardPressable>
          {company.isPromoted && <PromotedStrip />}
        </Box>
      </ConnectDialogProvider>
    </RecordContextProvider>
  )
})
