/*
 * Shows two pages built on CoverImageScroller: an event with a list of posts under its cover, and
 * a short profile with a picture that can be replaced. In both, the title is given as a prop and
 * drawn again among the children, with a ref that ties the two together. The event's actions keep
 * their own state, while the profile holds its picture in the page and feeds it back through
 * avatarProps.
 */
import { useRef, useState } from "react"
import type { View } from "react-native"
import {
  type ActionItem,
  Box,
  CoverImageHeaderActions,
  Screen,
  Text,
  type AvatarProps,
} from "@/components/ComponentsIndex"
import { CoverImageScroller } from "@/modules/ModulesIndex"
import { COVER_IMG_HEIGHT_SM } from "@/theme/ThemeIndex"
import { sampleImages } from "../samples/images"

/**
 * Defined at module level because it is passed as a component. If it were created inside Cover,
 * each render would make a new component type, and React would remount it and lose isSaved.
 */
const Actions = () => {
  const [isSaved, setIsSaved] = useState(false)
  // Built anew on each render, so toggled follows isSaved after a press. The last item is marked
  // to be left out of the quick actions.
  const items: ActionItem[] = [
    { icon: "ticket", text: "View your tickets", onPress: () => {} },
    { icon: "bookmark", text: "Save event", toggled: isSaved, onPress: () => setIsSaved(!isSaved) },
    { icon: "share", text: "Share event", onPress: () => {} },
    { icon: "pencil-square", text: "Edit event", excludeFromQuickActions: true, onPress: () => {} },
  ]
  return <CoverImageHeaderActions actions={{ items }} />
}

/**
 * The index starts at 0 and the text at 1, which gives "Post 1" to "Post 12".
 */
const posts = Array.from({ length: 12 }, (_, index) => `Post ${index + 1}`)

/** An event with posts, under a cover with badges and actions. */
export const Cover = () => {
  // Both refs are attached to texts in the children and handed to the scroller, so they are null
  // until those texts have mounted. A title moved or removed there must keep its ref.
  const titleRef = useRef<View>(null)
  const subtitleRef = useRef<View>(null)
  return (
    <Screen>
      <CoverImageScroller
        title="Spring ball at the old observatory"
        titleRef={titleRef}
        subtitle="Faculty of Engineering"
        subtitleRef={subtitleRef}
        coverImg={sampleImages[2]?.get("xl")}
        badges={[{ label: "Tickets left" }, { variant: "secondary", label: "Members only" }]}
        ActionsComponent={Actions}
        data={posts}
        renderItem={({ item }) => (
          <Box padding="screenPadding" borderTopWidth={1} borderTopColor="separator">
            <Text text={item} />
          </Box>
        )}
      >
        <Box padding="screenPadding" gap="relatedContentMargin">
          <Text ref={titleRef} role="heading" text="Spring ball at the old observatory" variant="titleMd" />
          <Text ref={subtitleRef} text="Faculty of Engineering" color="textSecondary" />
          <Text text="Dinner, dancing and a clear view of the stars. Dress code: anything that sparkles." />
        </Box>
      </CoverImageScroller>
    </Screen>
  )
}

/** A profile of two lines, whose picture can be changed. */
export const ShortCover = () => {
  const titleRef = useRef<View>(null)
  // May start as undefined if the sample or its "lg" size is absent. The type comes from
  // AvatarProps, so it accepts the image source given here as well as the string that is set
  // later.
  const [source, setSource] = useState<AvatarProps["source"]>(sampleImages[0]?.get("lg"))
  return (
    <Screen>
      <CoverImageScroller
        title="Ada Lind"
        titleRef={titleRef}
        coverImgHeight={COVER_IMG_HEIGHT_SM}
        avatarProps={{
          source,
          fallback: { text: "Ada", watermark: 1 },
          // Turns the new picture into a data URI, so that it can be shown without an upload:
          // fileType "image/png" and base64 "AAAA" give "data:image/png;base64,AAAA". It then
          // resolves to true without waiting for anything.
          onEditAvatar: async ({ base64, fileType }) => {
            setSource(`data:${fileType};base64,${base64}`)
            return true
          },
        }}
      >
        <Box padding="screenPadding" style={{ paddingTop: 56 }}>
          <Text ref={titleRef} role="heading" text="Ada Lind" variant="titleMd" />
          <Text text="Likes stars." />
        </Box>
      </CoverImageScroller>
    </Screen>
  )
}
