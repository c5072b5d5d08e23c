/*
 * Picks and draws one line of error or help. With a `fieldName`, `FieldLine` looks up the form's
 * error first; without one, `Line` gets the props directly. `Line` draws nothing when no text is
 * left to show.
 */
import { FadeIn, FadeOut } from "react-native-reanimated"
import { useFieldError } from "@/components/form/useFieldError"
import { Announcement } from "@/components/text/Announcement"
import { AnimatedText, type AnimatedTextProps } from "@/components/text/AnimatedText"
import { getLineLimit } from "@/components/text/getLineLimit"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { translate, type TxKeyPath, type TxOptions } from "@/i18n/I18nIndex"
import { timings } from "@/theme/ThemeIndex"

const entering = detailSectionTransition(FadeIn)
/**
 * Stays undefined, and so sets no exit animation, when the helper yields no transition.
 */
const exiting = detailSectionTransition(FadeOut)?.duration(timings.quick)

export type HelperTextContent = {
  error?: string
  helperText?: string
  helperTx?: TxKeyPath
  helperTxOptions?: TxOptions
}

export type HelperTextProps = Omit<AnimatedTextProps, "children" | "text" | "tx" | "txOptions"> &
  HelperTextContent & {
    disabled?: boolean
    /** Shows the error of this field of the form around it. */
    fieldName?: string
  }

const getColor = ({ disabled, error }: HelperTextProps) => {
  // Disabled wins over an error: the error's text still shows, but in the disabled colour.
  if (disabled) return "textDisabled"
  return error ? "textAlert" : "textSecondary"
}

const Line = (props: HelperTextProps) => {
  const { error, helperText, helperTx, helperTxOptions, disabled, ...rest } = props
  // An empty error counts as none, so the help takes its place. `helperTx` wins when `helperText`
  // is given as well.
  const text = error || (helperTx ? translate(helperTx, helperTxOptions) : helperText)
  if (!text) return null
  return (
    <>
      <AnimatedText
        // Screen readers tell of an error that appears.
        role={error ? "alert" : undefined}
        entering={entering}
        exiting={exiting}
        text={text}
        variant="bodySm"
        color={getColor(props)}
        numberOfLines={getLineLimit({ numberOfLines: 2 })}
        {...rest}
      />
      {error && <Announcement text={error} />}
    </>
  )
}

/**
 * A component of its own, so that the form hook runs just for lines with a field name. Called
 * behind a condition in `HelperText`, it would break the rules of hooks.
 */
const FieldLine = ({ fieldName, error, ...rest }: HelperTextProps & { fieldName: string }) => {
  const fieldError = useFieldError(fieldName)
  // The caller's error goes first, even an empty one: `""` keeps the form's error from showing,
  // while undefined lets it through.
  return <Line error={error ?? fieldError} {...rest} />
}

/** The line under a field: what is wrong with it, or else what helps to fill it in. */
export const HelperText = ({ fieldName, ...rest }: HelperTextProps) =>
  fieldName ? <FieldLine fieldName={fieldName} {...rest} /> : <Line {...rest} />
