/*
 * Shows the avatar of the account in the store, open to presses if `onPress` is given and as a
 * plain picture if not. The outer `Pressable` takes the touches, and the box within carries the
 * press feedback, the caller's style and the ref. Being an observer, it draws again when the
 * account or its picture changes.
 */
import { forwardRef } from "react"
import type { StyleProp, View, ViewStyle } from "react-native"
import { observer } from "mobx-react-lite"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { useFeedback } from "@/hooks/useFeedback"
import { translate } from "@/i18n/I18nIndex"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { Avatar } from "./Avatar"
import { DEFAULT_PROFILE_PIC_SIZE } from "./avatarLayout"

export type ProfilePictureProps = Omit<PressableProps, "children" | "style"> & {
  size?: number
  style?: StyleProp<ViewStyle>
}

const ProfilePictureBase = forwardRef<View, ProfilePictureProps>(
  ({ size = DEFAULT_PROFILE_PIC_SIZE, onPress, style, ...rest }, ref) => {
    // May be missing; the avatar is then left without picture and letter and shows its bare
    // background.
    const { account } = useStores().accountService
    // A handler in `rest` with the same name as one of these replaces it, as `rest` is spread
    // later.
    const { feedback, ...pressHandlers } = useFeedback()
    return (
      <Pressable
        width={size}
        height={size}
        hitSlop={8}
        aria-label={onPress ? translate("accessibility.profile") : undefined}
        pointerEvents={onPress ? "auto" : "none"}
        {...pressHandlers}
        {...rest}
        onPress={onPress}
      >
        <AnimatedBox
          ref={ref}
          alignItems="center"
          justifyContent="center"
          overflow="hidden"
          backgroundColor="avatarBackground"
          style={[feedback, { borderRadius: size / 2 }, style]}
        >
          <Avatar
            size={size}
            source={account?.profilePicture?.get("md")}
            fallback={account?.avatarFallback}
          />
        </AnimatedBox>
      </Pressable>
    )
  },
)
ProfilePictureBase.displayName = "ProfilePicture"

/** The signed-in student's own avatar. */
export const ProfilePicture = observer(ProfilePictureBase)
