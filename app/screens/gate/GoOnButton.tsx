/*
 * A button whose progress its parent holds, exported as default because React's `lazy` resolves to
 * a module's default export.
 */
import { Button } from "@/components/button/Button"

type GoOnButtonProps = { isGoingOn: boolean; onGoOn: () => void }

const GoOnButton = ({ isGoingOn, onGoOn }: GoOnButtonProps) => (
  <Button variant="light" tx="no-network-screen.go-on:button-text" loading={isGoingOn} onPress={onGoOn} />
)

export default GoOnButton
