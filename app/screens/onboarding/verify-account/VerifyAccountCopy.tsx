/*
 * Shows the address of the account, the instructions, and a link that opens a menu with a single
 * entry for sending the mail again. The address comes from accountService and is read inside an
 * observer, so the text follows when the account arrives or changes.
 */
import { observer } from "mobx-react-lite"
import { Pressable, Text, useMenu } from "@/components/ComponentsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"

/** What to do with the verification mail, and without it. */
export const VerifyAccountCopy = observer(() => {
  const { accountService, authService } = useStores()
  const openMenu = useMenu({
    items: [
      {
        tx: "onboarding.verify-account.resend-verification-email:button-text",
        icon: "paper-airplane",
        // The promise is dropped on purpose with void: nothing here waits for the mail or tells
        // how sending it went.
        onPress: () => void authService.sendEmailVerificationEmail(),
      },
    ],
  })

  return (
    <>
      <Text
        text={accountService.account?.email}
        variant="bodyMdBold"
        color="textPrimary"
        marginBottom="relatedContentMargin"
      />
      <Text tx="onboarding.verify-account.instructions" variant="bodyMd" color="textPrimary" />
      <Pressable
        role="button"
        alignSelf="flex-start"
        marginVertical="contentMarginMd"
        hitSlop={12}
        onPress={openMenu}
      >
        <Text
          tx="onboarding.verify-account.have-not-received-email-question:link-text"
          variant="bodyMd"
          color="link"
        />
      </Pressable>
    </>
  )
})
