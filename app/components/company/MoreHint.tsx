import { Text } from "@/components/text/Text"

/** Says how many are left out, if any are. */
export const MoreHint = ({ count }: { count: number }) =>
  count > 0 ? (
    <Text
      variant="bodySm"
      color="textSecondary"
      tx="career.company-card.more-employment-types-hint"
      txOptions={{ employmentTypeCount: count }}
    />
  ) : null
