import { memo } from "react"
import { LinearGradient } from "expo-linear-gradient"
import { Text } from "@/components/text/Text"

const GHOST = "👻"

/** Stands in for whoever has deleted their account. */
export const DeletedUserAvatar = memo(({ size = 32 }: { size?: number }) => (
  <LinearGradient
    aria-hidden
    colors={["#F36C0D", "#CAA3E3", "#43C0DC"]}
    locations={[0, 0.54, 0.92]}
    style={{
      width: size,
      height: size,
      borderRadius: size / 2,
      alignItems: "center",
      justifyContent: "center",
    }}
  >
    <Text text={GHOST} fontFamily="System" fontSize={20} lineHeight={26} allowFontScaling={false} />
  </LinearGradient>
))
DeletedUserAvatar.displayName = "DeletedUserAvatar"
