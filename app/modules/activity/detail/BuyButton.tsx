/*
 * Opens the checkout for the screen's activity, whose key comes from the context, so it needs
 * `ActivityDetailScreenProvider` above it.
 */
import { observer } from "mobx-react-lite"
import { Button } from "@/components/ComponentsIndex"
import { usePush } from "@/utils/navigation/usePush"
import { useScreenActivity } from "./ScreenActivityContext"

export const BuyButton = observer(() => {
  const push = usePush()
  const { key } = useScreenActivity()
  return <Button size="s" text="Buy" onPress={() => push("ticketCheckoutStack", { activityKey: key })} />
})
BuyButton.displayName = "BuyButton"
