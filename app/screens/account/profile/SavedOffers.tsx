/*
 * Shows the saved offers of offerStore as cards that are headed by the owner's name, with the
 * offer's own title beneath. The load starts when ProfileCollection mounts, so the profile, which
 * draws this row under a feature flag, doesn't ask for saved offers through it while the flag is
 * off.
 */
import { observer } from "mobx-react-lite"
import { ActionIcon, CarouselCard } from "@/components/ComponentsIndex"
import type { CarouselCardProps } from "@/components/carousel/CarouselCard"
import { useRefresher } from "@/hooks/list/useRefresher"
import type { Offer } from "@/models/ModelsIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { usePush } from "@/utils/navigation/usePush"
import { ProfileCollection } from "./ProfileCollection"

const SavedCompanyOfferCard = observer(({ offer, ...rest }: CarouselCardProps & { offer: Offer }) => {
  const push = usePush()
  // Reading these while rendering is what makes the observer follow them. toggleSaved stays on the
  // offer and is called there. An owner can lack a logo: avatar is then undefined, with
  // avatarFallback passed beside it.
  const { key, title, ownerName, ownerAvatar, coverImage, isSaved } = offer
  return (
    <CarouselCard
      title={ownerName}
      subtitle={title}
      image={coverImage.get("md")}
      avatar={ownerAvatar.logo?.get("sm")}
      avatarFallback={ownerAvatar.avatarFallback}
      icon={{ name: ActionIcon.Save, toggled: isSaved, onPress: () => void offer.toggleSaved() }}
      onPress={() => push("offerDetail", { offerKey: key })}
      {...rest}
    />
  )
})

export const SavedOffers = observer(() => {
  const { savedOffers, offerCount, getSavedOffers, getSavedOffersStatus } = useStores().offerStore

  return (
    <ProfileCollection
      titleTx="profile-screen.saved-offers.section-title"
      placeholderTx="profile-screen.saved-offers.placeholder"
      data={useRefresher(savedOffers, [offerCount, getSavedOffersStatus])}
      status={getSavedOffersStatus}
      load={getSavedOffers}
      drawCard={(offer, layout) => <SavedCompanyOfferCard offer={offer} {...layout} />}
    />
  )
})
