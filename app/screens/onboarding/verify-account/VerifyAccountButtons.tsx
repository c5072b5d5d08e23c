/*
 * Offers the two ways on from an unverified account: asking authService to check again, or handing
 * the decision to the parent through onCancel. The first button is loading while the store's
 * status is pending, so it follows shared state and not its own press.
 */
import { observer } from "mobx-react-lite"
import { Box, Button } from "@/components/ComponentsIndex"
import type { BoxProps } from "@/components/box/Box"
import { useStores } from "@/models/root-store/RootStoreIndex"

type VerifyAccountButtonsProps = Pick<BoxProps, "gap"> & { onCancel: () => void }

export const VerifyAccountButtons = observer(({ gap, onCancel }: VerifyAccountButtonsProps) => {
  const { authService } = useStores()
  return (
    <Box gap={gap}>
      <Button
        tx="onboarding.verify-account.complete-signup"
        loading={authService.checkEmailVerificationStatusStatus === "pending"}
        onPress={() => void authService.checkVerification()}
      />
      <Button
        tx="onboarding.verify-account.cancel-signup.button-text"
        variant="destructive"
        onPress={onCancel}
      />
    </Box>
  )
})
