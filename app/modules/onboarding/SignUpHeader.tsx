import { StyleSheet } from "react-native"
import { Box, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { TxKeyPath } from "@/i18n/I18nIndex"

type SignUpHeaderProps = Omit<BoxProps, "children"> & {
  title: TxKeyPath
  order?: number | string
  /** Within the onboarding of accounts that lack the student role, which doesn't count its steps. */
  studentAppDataForm?: boolean
}

/** The heading of a sign-up step. */
export const SignUpHeader = ({ title, order, studentAppDataForm = false, ...rest }: SignUpHeaderProps) => (
  <Box marginBottom="xl" {...rest}>
    {!studentAppDataForm && (
      <Text
        tx="onboarding.sign-up-step-counter"
        txOptions={{ name: order ?? "" }}
        variant="bodySm"
        color="textSecondary"
        marginBottom="ms"
        style={styles.capitals}
      />
    )}
    <Text role="heading" tx={title} variant="bodyLgBold" color="textPrimary" />
  </Box>
)

const styles = StyleSheet.create({ capitals: { textTransform: "uppercase" } })
