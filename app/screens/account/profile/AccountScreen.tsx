/*
 * Draws the profile as one scroller under a cover image: the details and the membership card
 * first, then the rows of tickets and saved things. The account comes from accountService, and as
 * the component is an observer, a new account or avatar status draws it again. UserDetail gets its
 * data as props, whereas the rows below read their own stores and load themselves when they mount.
 * A pull is handled by AccountScreenRefresher, which is told the cover's height so that its
 * spinner is offset by it.
 */
import { useNavigation } from "@react-navigation/native"
import { useRef } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, ModalHost, Screen } from "@/components/ComponentsIndex"
import { LOW_COVER_RATIO, useCoverImgHeight } from "@/hooks/useCoverImgHeight"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CoverImageScroller, UserDetail } from "@/modules/ModulesIndex"
import type { Base64File } from "@/services/api/file/base64FileSchema"
import { ACCOUNT_SCREEN_GAP } from "./accountScreenLayout"
import { AccountScreenActions } from "./AccountScreenActions"
import { AccountScreenRefresher } from "./AccountScreenRefresher"
import { PrivateContentDivider } from "./PrivateContentDivider"
import { PurchasedTickets } from "./PurchasedTickets"
import { SavedActivities } from "./SavedActivities"
import { SavedJobs } from "./SavedJobs"
import { SavedOffers } from "./SavedOffers"
import { useFollowingItems } from "./useFollowingItems"
import { UserMembershipCard } from "./UserMembershipCard"

/**
 * UserDetail gets this name as its portalHost and the ModalHost at the end of the screen bears it.
 * The two must match, or what is sent to the host has nowhere to appear.
 */
const PORTAL_HOST = "accountScreen"

/** The student's own profile. */
export const AccountScreen = observer(() => {
  const { account } = useStores().accountService
  const navigation = useNavigation()
  const coverImgHeight = useCoverImgHeight(LOW_COVER_RATIO)
  const titleRef = useRef<View>(null)
  const followingListItems = useFollowingItems()
  // Stands below the hooks, since React needs the same hooks in the same order at each render,
  // with an account or without.
  if (!account) return null

  const { fullName, bio, contactDetails, recordData, profilePicture, studentAppWorkspace } = account
  const isChangingAvatar = account.updateAvatarStatus === "pending"
  // Undefined without a profile picture. The avatar's source is then undefined too, even during an
  // upload, and the fallback is passed beside it.
  const picture = profilePicture?.get("lg")

  return (
    <Screen>
      <CoverImageScroller
        coverImgHeight={coverImgHeight}
        avatarProps={{
          // Until the new picture is there, only a blur of the old one.
          source: picture && isChangingAvatar ? { blurhash: picture.blurhash } : picture,
          fallback: account.avatarFallback,
          onEditAvatar: (image) => account.updateAvatar(image as Base64File),
        }}
        title={fullName}
        titleRef={titleRef}
        ActionsComponent={AccountScreenActions}
        extendsToBottomEdge
        refreshControl={<AccountScreenRefresher progressViewOffset={coverImgHeight} />}
      >
        <Box marginHorizontal="screenPadding" gap="contentMarginMd" marginBottom={ACCOUNT_SCREEN_GAP}>
          <UserDetail
            {...{ fullName, bio, contactDetails, recordData, followingListItems, titleRef }}
            zyrNode={studentAppWorkspace?.zyrNode}
            portalHost={PORTAL_HOST}
            onOpenProfileEditorPress={() =>
              navigation.navigate("profileEditorStack", { screen: "profileEditor" })
            }
          />
          <PrivateContentDivider />
          <UserMembershipCard />
        </Box>
        <PurchasedTickets />
        <SavedActivities />
        {__FLAGS__.OFFERS_APP_1 && <SavedOffers />}
        <SavedJobs />
      </CoverImageScroller>
      <ModalHost name={PORTAL_HOST} />
    </Screen>
  )
})
