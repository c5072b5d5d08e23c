import type { Ref } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { Box, Button, DetailGroup, ListItem, Text } from "@/components/ComponentsIndex"
import type { ListItemProps } from "@/components/list-item/ListItem"
import type { ContactDetails, ZyrNode } from "@/models/ModelsIndex"
import { MissingDetails } from "@/modules/details/MissingDetails"
import { DetailsSection, type DetailsSectionProps } from "@/modules/details/DetailsSection"
import { ZyrNodeInfo } from "@/modules/zyr-node/ZyrNodeInfo"

type UserDetailProps = {
  fullName: string
  bio?: string | null
  contactDetails?: ContactDetails | null
  zyrNode?: ZyrNode | null
  recordData: DetailsSectionProps["recordData"]
  /** None until the full record has been loaded. */
  followingListItems?: readonly ListItemProps[]
  /** Loads the full record again. There once it has failed to come. */
  retry?: () => void
  /** Where the sheet with the place of study shows. */
  portalHost: string
  /** Gives the name's view, for the header that shows the name once this one has scrolled away. */
  titleRef?: Ref<View>
  onOpenProfileEditorPress?: () => void
}

/** The body of a profile, be it one's own or another's. */
export const UserDetail = observer((props: UserDetailProps) => {
  const { fullName, bio, contactDetails, zyrNode, recordData, followingListItems, portalHost } = props
  const { titleRef, retry, onOpenProfileEditorPress } = props

  return (
    <>
      <Box
        gap="relatedContentMargin"
        marginTop={onOpenProfileEditorPress ? "containerPaddingMd" : "containerPaddingXxl"}
      >
        {onOpenProfileEditorPress && (
          <Button
            variant="secondary"
            size="s"
            tx="action.edit-profile"
            alignSelf="flex-end"
            hitSlop={8}
            onPress={onOpenProfileEditorPress}
          />
        )}
        <Box ref={titleRef} collapsable={false}>
          <Text role="heading" variant="bodyLgBold" text={fullName} numberOfLines={2} />
        </Box>
        {zyrNode && <ZyrNodeInfo zyrNode={zyrNode} portalHost={portalHost} sheetTitle={fullName} />}
        {bio ? <Text variant="bodyMd" text={bio} /> : null}
        {contactDetails?.hasMoreThanEmail && (
          <DetailsSection contactDetails={contactDetails} recordData={recordData} hideTitle hideEmail />
        )}
      </Box>
      {followingListItems ? (
        <DetailGroup
          titleTx="profile-screen.following.section-title"
          gap="relatedContentMarginLg"
          paddingTop="relatedContentMargin"
        >
          {followingListItems.map((item, index) => (
            <ListItem key={index} {...item} />
          ))}
        </DetailGroup>
      ) : (
        <MissingDetails retry={retry} />
      )}
    </>
  )
})
