/*
 * Shows the profile of the user whose key is in the route. As long as there is no user, a
 * placeholder shows the status of the load and can start it again; afterwards the cover, the
 * details and a pull-to-refresh take its place. The details and the modal host at the end of the
 * screen find each other by a name made from the route's key.
 */
import { useRef } from "react"
import type { View } from "react-native"
import { useRoute } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { Box, DetailHeader, ModalHost, NoDataView, Screen } from "@/components/ComponentsIndex"
import { useUser } from "@/hooks/data/DataHooksIndex"
import { LOW_COVER_RATIO, useCoverImgHeight } from "@/hooks/useCoverImgHeight"
import type { User } from "@/models/ModelsIndex"
import { CoverImageScroller, UserDetail } from "@/modules/ModulesIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { UserDetailRefresher } from "./UserDetailRefresher"

const USER_DETAIL_SCREEN_GAP = "contentMarginMd"

type UserDetailScreenProps = { route: { params: AnyParamList["userDetail"] } }

/** None of a user who has only come with a list. */
const getFollowingItems = ({ companyFollowCount, departmentFollowCount }: User) => {
  // Compares with undefined, so a count of 0 still gets its row. If one of the counts is unknown,
  // both rows are left out.
  if (companyFollowCount === undefined || departmentFollowCount === undefined) return undefined
  return [
    {
      icon: "building-library",
      titleTx: "profile-screen.following.department-count",
      titleTxOptions: { count: departmentFollowCount },
    },
    {
      icon: "building-office-2",
      titleTx: "profile-screen.following.company-count",
      titleTxOptions: { count: companyFollowCount },
    },
  ] as const
}

/** The profile of another student. */
export const UserDetailScreen = observer(({ route }: UserDetailScreenProps) => {
  const { userKey } = route.params
  const { user, getUser, getUserStatus } = useUser(userKey, { refreshOnFocusInterval: 0 })
  const coverImgHeight = useCoverImgHeight(LOW_COVER_RATIO)
  const titleRef = useRef<View>(null)
  // Several profiles may lie on top of each other.
  const portalHost = `userDetailScreen${useRoute().key}`

  // Goes by the user, not by the status: a profile that is already there stays in view while it is
  // loaded again, or when that fails. The return has to come after the hooks, which React needs in
  // the same order at each render.
  if (!user) {
    return (
      <Screen>
        <DetailHeader removeBorder />
        <NoDataView status={getUserStatus} icon="user" refresher={() => void getUser()} />
      </Screen>
    )
  }

  // Read while rendering, so that the observer renders again when one of them changes.
  const { fullName, bio, contactDetails, zyrNode, recordData, profilePicture, avatarFallback } = user
  // The refresh spinner is moved down by the height of the cover, or it would show on top of the
  // image. While a load is pending no retry is passed on, so the details can't start a second one.
  return (
    <Screen>
      <CoverImageScroller
        coverImgHeight={coverImgHeight}
        avatarProps={{ source: profilePicture?.get("lg"), fallback: avatarFallback }}
        title={fullName}
        titleRef={titleRef}
        extendsToBottomEdge
        refreshControl={<UserDetailRefresher userKey={userKey} progressViewOffset={coverImgHeight} />}
      >
        <Box marginHorizontal="screenPadding" gap="contentMarginMd" marginBottom={USER_DETAIL_SCREEN_GAP}>
          <UserDetail
            {...{ fullName, bio, contactDetails, zyrNode, recordData, titleRef }}
            portalHost={portalHost}
            followingListItems={getFollowingItems(user)}
            retry={getUserStatus === "pending" ? undefined : () => void getUser()}
          />
        </Box>
      </CoverImageScroller>
      <ModalHost name={portalHost} />
    </Screen>
  )
})
