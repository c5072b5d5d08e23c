/*
 * Lists the periods that an application asks for, each with its name, its validity and its net
 * price, in an accordion. The values are labels that the model has already formatted, so nothing
 * is calculated or localised here besides the captions and the title.
 */
import { observer } from "mobx-react-lite"
import { Box, Text } from "@/components/ComponentsIndex"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { RequestedMembershipPeriod } from "@/models/membership/RequestedMembershipPeriodModel"
import { DetailAccordionItem } from "@/modules/ModulesIndex"

/**
 * The caption is a translation key, whereas the value is shown as it stands.
 */
const LabeledValue = ({ labelTx, value }: { labelTx: TxKeyPath; value: string }) => (
  <Box>
    <Text tx={labelTx} />
    <Text text={value} color="textSecondary" />
  </Box>
)

type RequestedPeriodsSectionProps = { periods: readonly RequestedMembershipPeriod[] }

/** Not every invitation says for which period. */
export const RequestedPeriodsSection = observer(({ periods }: RequestedPeriodsSectionProps) => {
  // An empty list drops the whole accordion, title included, rather than leaving one that opens on
  // nothing. From here on the count given to the title is at least 1.
  if (periods.length === 0) return null
  return (
    <DetailAccordionItem
      titleTx="membership-application.detail-screen.requested-periods-section.title"
      titleTxOptions={{ count: periods.length }}
    >
      <Box gap="contentMarginMd" paddingBottom="containerPaddingMd">
        {periods.map(({ key, name, periodLabel, priceLabels }) => (
          <Box key={key} gap="relatedContentMargin">
            <LabeledValue
              labelTx="membership-application.detail-screen.requested-periods-section.period-name-label"
              value={name}
            />
            <LabeledValue
              labelTx="membership-application.detail-screen.requested-periods-section.valid-period-label"
              value={periodLabel}
            />
            <LabeledValue
              labelTx="membership-application.detail-screen.requested-periods-section.price-label"
              value={priceLabels.netPriceLabel}
            />
          </Box>
        ))}
      </Box>
    </DetailAccordionItem>
  )
})
