/*
 * A text button that can be busy. While it loads, the label turns invisible but keeps its place,
 * and the spinner lies over it, so the button's width doesn't jump. Loading disables the button
 * just as `disabled` does, yet the text takes its disabled colour from `disabled` alone.
 */
import { StyleSheet } from "react-native"
import { Box } from "@/components/box/Box"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Spinner } from "@/components/spinner/Spinner"
import { Text } from "@/components/text/Text"
import { translate } from "@/i18n/I18nIndex"

const HIT_SLOP = 12
const MIN_HEIGHT = 20
/**
 * Serves as both the visible text and the spoken name, so the two can't drift apart.
 */
const LABEL = "ticket-cart.discount-code-form.submit:button-text"

export type ApplyButtonProps = Omit<PressableProps, "children" | "disabled"> & {
  disabled?: boolean
  loading?: boolean
}

/** Ends a field whose text takes effect only on request. */
export const ApplyButton = ({ disabled = false, loading = false, ...rest }: ApplyButtonProps) => (
  <Pressable
    role="button"
    aria-label={translate(LABEL)}
    aria-busy={loading}
    alignItems="center"
    justifyContent="center"
    minHeight={MIN_HEIGHT}
    marginLeft="relatedContentMargin"
    hitSlop={HIT_SLOP}
    {...rest}
    disabled={disabled || loading}
  >
    <Text
      tx={LABEL}
      variant="bodyMdBoldTemp"
      color={disabled ? "inputTextDisabled" : "textPrimary"}
      style={loading && styles.hidden}
    />
    {loading && (
      <Box justifyContent="center" style={StyleSheet.absoluteFill}>
        <Spinner />
      </Box>
    )}
  </Pressable>
)

const styles = StyleSheet.create({ hidden: { opacity: 0 } })
