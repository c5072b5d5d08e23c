import { Text } from "@/components/text/Text"

/** What an answer adds to the price of its ticket. */
export const PriceIncrement = ({ label }: { label: string }) => (
  <Text text={label} variant="bodyMdBold" color="requestedInfoPriceIncrementLabel" />
)
