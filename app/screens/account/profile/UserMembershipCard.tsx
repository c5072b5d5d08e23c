/*
 * Fits KivoMasterCard to the state of the owned memberships. As long as useOwnedMemberships offers
 * a retry, the card gets that and no press handler; otherwise a press leads to one of two screens.
 */
import { useNavigation } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import type { PressableProps } from "@/components/pressable/Pressable"
import { useOwnedMemberships } from "@/hooks/HooksIndex"
import { KivoMasterCard } from "@/modules/ModulesIndex"
import { usePush } from "@/utils/navigation/usePush"

/** Opens the student's memberships, or those to choose from for whoever has none. */
export const UserMembershipCard = observer((props: Omit<PressableProps, "children">) => {
  const navigation = useNavigation()
  const push = usePush()
  const { memberDetails, loading, retry } = useOwnedMemberships()

  // With initial set to false, the membership stack keeps its first screen beneath the one opened,
  // so that there is a way back to it.
  const open = () =>
    memberDetails
      ? push("userMemberships")
      : navigation.navigate(
          "bottomTabs",
          { screen: "membershipStack", params: { screen: "membershipTypes", initial: false, pop: true } },
          { pop: true },
        )
  return <KivoMasterCard {...{ loading, retry }} onPress={retry ? undefined : open} {...props} />
})
