/*
 * Lays out a label row above a form field, with at most one note at the label's end.
 */
import type { ReactNode } from "react"
import { Box, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { TxKeyPath } from "@/i18n/I18nIndex"

type SupportFormInputContainerProps = Omit<BoxProps, "children"> & {
  labelTx: TxKeyPath
  error?: string
  /**
   * Only announced here; the field inside has to enforce it.
   */
  maxLength?: number
  children: ReactNode
}

/** Heads a field with its label, and with what is wrong with it or how long it may be. */
export const SupportFormInputContainer = (props: SupportFormInputContainerProps) => {
  const { labelTx, error, maxLength, children, ...rest } = props
  // With an error and a maximum of 100, only the error shows; once the error is gone, the note
  // about 100 characters is back. With neither, the label stands alone.
  return (
    <Box {...rest}>
      <Box
        flexDirection="row"
        justifyContent="space-between"
        gap="relatedContentMargin"
        marginBottom="relatedContentMargin"
      >
        <Text tx={labelTx} variant="bodyXs" color="textSecondary" textTransform="uppercase" />
        {error ? (
          <Text role="alert" text={error} variant="bodyXs" color="textAlert" flexShrink={1} />
        ) : (
          maxLength && (
            <Text
              tx="settings.support.message.title-max-nbr-of-characters"
              txOptions={{ maxCharNbr: maxLength }}
              variant="bodyXs"
              color="textSecondary"
            />
          )
        )}
      </Box>
      {children}
    </Box>
  )
}
