/*
 * Shows the app's version and, below it, the identifier of the running update. That second line
 * needs an updateId, and in ordinary builds a press to reveal it as well.
 */
import { useNavigation } from "@react-navigation/native"
import { useState } from "react"
import { Box, type BoxProps } from "@/components/box/Box"
import { Pressable } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import { APP_VERSION } from "@/config/buildSettings"
import { useUpdates } from "@/platform/updates/updates"

/**
 * Shared by both texts, so that they look alike.
 */
const look = { variant: "bodyXs", color: "textSecondary", textAlign: "center", selectable: true } as const

/** The app's version. A press shows which update runs, or opens the developer screen in builds for testers. */
export const VersionInfo = (props: Omit<BoxProps, "children">) => {
  const navigation = useNavigation()
  const { updateId } = useUpdates().currentlyRunning
  const [isUpdateShown, setIsUpdateShown] = useState(false)
  // Either flag is enough. The identifier then shows without a press, because a press leads to the
  // developer screen and never touches isUpdateShown.
  const isForTesters = __TESTING__ || __BACKDOOR__

  return (
    <Box height={48} justifyContent="center" {...props}>
      <Pressable
        width="100%"
        hitSlop={{ top: 14, bottom: 14 }}
        onPress={() => (isForTesters ? navigation.navigate("devScreen") : setIsUpdateShown(!isUpdateShown))}
      >
        <Text tx="settings.app-version:label" txOptions={{ versionNumber: APP_VERSION }} {...look} />
        {updateId && (isForTesters || isUpdateShown) && (
          <Text text={updateId} marginTop="relatedContentMarginSm" {...look} />
        )}
      </Pressable>
    </Box>
  )
}
