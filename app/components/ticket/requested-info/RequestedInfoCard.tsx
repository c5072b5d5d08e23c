/*
 * Draws one question with its number, its ticket type and a form field for each ticket entry. The
 * question's type picks the field component, and the path built here from ticket type, question
 * and position tells that component where its answer belongs. Each component then adds a last part
 * of its own to the path.
 */
import { observer } from "mobx-react-lite"
import { Badge } from "@/components/badge/Badge"
import { Box, type BoxProps } from "@/components/box/Box"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"
import type { RequestedInfoListItem } from "@/models/cart/TicketEntryCategoryModel"
import type { RequestedInfo } from "@/models/ticket/RequestedInfoModel"
import { RequestedInfoType } from "@/models/ticket/RequestedInfoType"
import { getQuestionText } from "./getQuestionText"
import { RequestedInfoCheckbox } from "./RequestedInfoCheckbox"
import type { RequestedInfoFieldProps } from "./RequestedInfoFieldProps"
import { RequestedInfoFreetext } from "./RequestedInfoFreetext"
import { RequestedInfoMultiChoice } from "./RequestedInfoMultiChoice"

/**
 * The switch narrows the question to its type, so checkbox and multi-choice fields get a model of
 * the right kind. A free text needs nothing but the field's props. The path doubles as the key,
 * since the results stand in a list.
 */
const drawField = (requestedInfo: RequestedInfo, field: RequestedInfoFieldProps) => {
  switch (requestedInfo.type) {
    case RequestedInfoType.CHECKBOX:
      return <RequestedInfoCheckbox key={field.fieldId} checkbox={requestedInfo} {...field} />
    case RequestedInfoType.FREE_TEXT:
      return <RequestedInfoFreetext key={field.fieldId} {...field} />
    case RequestedInfoType.MULTI_CHOICE:
      return <RequestedInfoMultiChoice key={field.fieldId} multiChoice={requestedInfo} {...field} />
  }
}

type RequestedInfoCardProps = Omit<BoxProps, "children"> & { requestedInfoListItem: RequestedInfoListItem }

/** A question of the organiser, with a field for each ticket that has to answer it. */
export const RequestedInfoCard = observer(({ requestedInfoListItem, ...rest }: RequestedInfoCardProps) => {
  const { requestedInfo, ticketEntries, ticketType } = requestedInfoListItem
  // The index counts from 0, the number in front of the question from 1.
  const { id, index, question } = requestedInfo

  return (
    <Box gap="relatedContentMargin" {...rest}>
      <Box flexDirection="row">
        <Text text={`${index + 1}. `} variant="bodyMdBold" />
        <Text
          text={getQuestionText(requestedInfo, ticketType.departmentCurrency)}
          variant="bodyMdBold"
          flex={1}
        />
      </Box>
      <Box flexDirection="row" flexWrap="wrap" alignItems="center" gap="relatedContentMargin">
        <Text tx="requested-info-screen.ticket-type:label" variant="bodySm" />
        <Badge label={ticketType.name} variant="secondary" size="sm" />
      </Box>
      {ticketEntries.map((_, entryIndex) => {
        // A single ticket needs no label; with 2 entries the fields are numbered 1 and 2.
        const label =
          ticketEntries.length > 1
            ? translate("requested-info-screen.ticket-number:label", { number: entryIndex + 1 })
            : undefined
        // The form reads the dots as levels, so answers nest by ticket type, question and
        // position. The second entry is kept under 1 and labelled 2. An answer belongs to a
        // position, so the order of the entries matters while the form is filled in.
        return drawField(requestedInfo, {
          fieldId: `${ticketType.key}.${id}.${entryIndex}`,
          label,
          "aria-label": label ? `${question}, ${label}` : question,
        })
      })}
    </Box>
  )
})
