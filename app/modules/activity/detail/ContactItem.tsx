/*
 * Shows a contact's name as a row that unfolds to a mail link and a phone link, each left out when
 * the contact lacks it.
 */
import { observer } from "mobx-react-lite"
import { Box, ExpandableListItem, Link } from "@/components/ComponentsIndex"
import type { ContactDetails } from "@/models/value/ContactDetailsModel"

const HIT_SLOP = 8

export const ContactItem = observer(({ contactDetails }: { contactDetails: ContactDetails }) => {
  const { name, email, phone } = contactDetails
  // The visible number keeps its spaces, but the link must not have them: `070 123 45` becomes
  // `tel:07012345`. A null name turns into undefined, and the row has no subtitle.
  return (
    <ExpandableListItem
      icon="user-circle"
      title="Contact info"
      subtitle={name ?? undefined}
      alignChildrenWithTitles
    >
      <Box alignItems="flex-start" paddingTop="relatedContentMarginLg" gap="relatedContentMarginLg">
        {email && (
          <Link label={email.address} url={`mailto:${email.address}`} variant="bodySm" hitSlop={HIT_SLOP} />
        )}
        {phone && (
          <Link
            label={phone.number}
            url={`tel:${phone.number.replace(/\s/g, "")}`}
            variant="bodySm"
            hitSlop={HIT_SLOP}
          />
        )}
      </Box>
    </ExpandableListItem>
  )
})
