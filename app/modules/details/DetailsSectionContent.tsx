/*
 * Lays out the rows of a details section: leading items, name, phone, email, website, trailing
 * items and last the social buttons. Contact fields that are null are left out. Links go through
 * `ContactLink` and `SocialGroup`, which record their opening; the name and the caller's items are
 * plain list rows.
 */
import { FadeInDown, LinearTransition } from "react-native-reanimated"
import { observer } from "mobx-react-lite"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { ListItem, type ListItemProps } from "@/components/list-item/ListItem"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import type { ContactDetails } from "@/models/value/ContactDetailsModel"
import { getLinkLabelAndUrl } from "@/utils/getLinkLabelAndUrl"
import { isNotNull } from "@/utils/isNotNull"
import type { RecordContextValue } from "@/utils/records/RecordContext"
import { ContactLink } from "./ContactLink"
import { SocialGroup } from "./SocialGroup"

/**
 * Built once, so that renders share the same transition objects.
 */
const transitions = {
  entering: detailSectionTransition(FadeInDown),
  layout: detailSectionTransition(LinearTransition),
}

type Items = readonly (ListItemProps | null)[]

export type DetailsSectionContentProps = {
  contactDetails?: ContactDetails | null
  leadingItems?: Items
  trailingItems?: Items
  hideEmail?: boolean
  /**
   * Reaches the email row alone, and runs before the opening is recorded.
   */
  onMailtoRedirect?: (context: RecordContextValue) => unknown
  /**
   * A plain flag in spite of its hook-like name, on unless the caller turns it off.
   */
  useLayoutTransition?: boolean
}

/**
 * Nulls are dropped, so callers can write conditions inside their lists. Keys are positions after
 * the filtering: in [a, null, b], b has key 1, and it moves to 2 once the null becomes an item.
 */
const drawItems = (items: Items = []) =>
  items.filter(isNotNull).map((item, index) => <ListItem key={index} {...item} />)

export const DetailsSectionContent = observer(
  ({
    contactDetails,
    leadingItems,
    trailingItems,
    hideEmail = false,
    onMailtoRedirect,
    useLayoutTransition = true,
  }: DetailsSectionContentProps) => {
    // Without contact details every field is undefined and `socials` is empty, which leaves just
    // the caller's items.
    const { name, phone, email, website, socials = [] } = contactDetails ?? {}
    // Runs with an empty string when there is no website; the result is then unused, as the
    // website row isn't drawn.
    const { label, url } = getLinkLabelAndUrl(website?.url ?? "")

    // Spreading `false` adds no props, which is how the transitions are switched off. The phone
    // number keeps its spaces in the title but not in the link: "+46 8 123 45" becomes
    // "tel:+46812345".
    return (
      <AnimatedBox
        paddingTop="containerPaddingMd"
        gap="relatedContentMarginLg"
        {...(useLayoutTransition && transitions)}
      >
        {drawItems(leadingItems)}
        {name && <ListItem icon="user" title={name} />}
        {phone && (
          <ContactLink
            icon="phone"
            title={phone.number}
            titleUrl={`tel:${phone.number.replace(/\s/g, "")}`}
            target={phone.recordTargetId}
          />
        )}
        {email && !hideEmail && (
          <ContactLink
            icon="envelope"
            title={email.address}
            titleUrl={`mailto:${email.address}`}
            target={email.recordTargetId}
            onRedirect={onMailtoRedirect}
          />
        )}
        {website && (
          <ContactLink icon="globe-alt" title={label} titleUrl={url} target={website.recordTargetId} />
        )}
        {drawItems(trailingItems)}
        {socials.length > 0 && <SocialGroup socials={socials} />}
      </AnimatedBox>
    )
  },
)
