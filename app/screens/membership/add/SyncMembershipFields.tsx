/*
 * Shows the instructions, the field for the personal number, the terms and the message of a failed
 * attempt. The field is tied to the form by its name alone, so this has to stand inside a
 * FormProvider whose values have fields.personalNumber, as in AddMembershipContent. The message
 * comes from the membership type, apart from what the form's validation finds.
 */
import { observer } from "mobx-react-lite"
import { Box, FormField, Text } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import type { TxKeyPath } from "@/i18n/I18nIndex"
import type { MembershipType } from "@/models/membership/MembershipTypeModel"
import { TermsLine } from "@/modules/onboarding/TermsLine"

/**
 * The content is fixed, so children are left out. The other box props go to the outer Box after
 * its gap and can override it.
 */
export type SyncMembershipFieldsProps = Omit<BoxProps, "children"> & {
  membershipType: MembershipType
  instructionsTx: TxKeyPath
}

export const SyncMembershipFields = observer(
  ({ membershipType, instructionsTx, ...rest }: SyncMembershipFieldsProps) => {
    const { name, addMembershipErrorMessage } = membershipType
    return (
      <Box gap="contentMarginMd" {...rest}>
        <Text tx={instructionsTx} txOptions={{ membershipName: name }} variant="bodyMd" />
        <FormField
          name="fields.personalNumber"
          icon="identification"
          labelTx="add-membership-screen.personal-number:textfield-label"
          helperTx="add-membership-screen.personal-number:textfield-placeholder"
          autoComplete="off"
          returnKeyType="done"
        />
        <TermsLine
          textTx="add-membership-screen.personal-number:disclaimer.part-1:disclaimer-text"
          linkTx="add-membership-screen.personal-number:disclaimer.part-2:link-to-terms-and-conditions"
        />
        {addMembershipErrorMessage && (
          <Text role="alert" text={addMembershipErrorMessage} variant="bodyMd" color="textAlert" />
        )}
      </Box>
    )
  },
)
