/*
 * Draws a scrolling column of buttons and readouts with which a developer sets off app behaviour
 * by hand, from resetting the account's configuration to crashing in JavaScript or natively. The
 * screen holds no state of its own: it wires presses to the stores, the navigation and the
 * platform modules, and the embedded sections that need state keep it themselves.
 */
import { useNavigation } from "@react-navigation/native"
import { getEnv } from "mobx-state-tree"
import { ScrollView, StyleSheet, Vibration } from "react-native"
import { Button, DetailHeader, Screen, Text } from "@/components/ComponentsIndex"
import { useLinker } from "@/hooks/HooksIndex"
import type { Environment } from "@/models/helpers/Environment"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { crashReporter } from "@/platform/crashReporter/crashReporter"
import { requestStoreReview } from "@/platform/storeReview/requestStoreReview"
import { spacing } from "@/theme/ThemeIndex"
import { logger } from "@/utils/logger/LoggerIndex"
import { ChannelColors } from "./ChannelColors"
import { FeatureFlagToggles } from "./FeatureFlagToggles"
import { GeneratedLink, ScannerLink } from "./GeneratedLinks"
import { IconGallery } from "./IconGallery"
import { ImageTrial } from "./ImageTrial"
import { NetworkStateLines } from "./NetworkStateLines"
import { RunningUpdate } from "./RunningUpdate"
import { useResetUserConfig } from "./useResetUserConfig"

/**
 * Milliseconds, which Android honours; iOS vibrates for a fixed time whatever is passed.
 */
const VIBRATION = 50

/**
 * The button discards the promise, so without this catch a failed request would surface as an
 * unhandled rejection instead of a log entry.
 */
const rateApp = () =>
  requestStoreReview().catch((error) => logger.error(error, "Error while requesting review"))

/**
 * Thrown from a press handler and not while rendering, so React's error boundaries do not catch it
 * and it reaches the global error handler.
 */
const crash = () => {
  throw new Error("A crash to test the crash reporter with")
}

/** Diagnostics, and triggers for what is hard to bring about. Its texts are for developers only. */
export const DevScreen = () => {
  // getEnv needs a node of the state tree, and the root store is the one at hand for reaching the
  // api.
  const rootStore = useStores()
  const navigation = useNavigation()
  const resetUserConfig = useResetUserConfig()
  const openNotifications = useLinker(`${__ENV__.DYNAMIC_LINKS_ROOT_URL}?page=notifications`)

  return (
    <Screen edges={["bottom"]}>
      <DetailHeader headerText="Dev screen" />
      <ScrollView contentContainerStyle={styles.content}>
        <Button text="Reset user config" onPress={() => void resetUserConfig()} />
        <Button
          text="Execute order 429"
          variant="destructive"
          icon="bolt-slash"
          trailingIcon="bolt-slash"
          onPress={() => getEnv<Environment>(rootStore).api.debug429()}
        />
        <Button text="Blank canvas" onPress={() => navigation.navigate("blankCanvas")} />
        <NetworkStateLines />
        <FeatureFlagToggles />
        <Button text="To career" onPress={() => void openNotifications()} />
        <ImageTrial>
          <Button text="Rate app" onPress={() => void rateApp()} />
        </ImageTrial>
        <Button text="Studdash" onPress={() => navigation.navigate("studDash")} />
        <GeneratedLink />
        <IconGallery />
        <Text text={`Bundle id: ${__ENV__.BUNDLE_ID}`} />
        <ScannerLink />
        <Button text="Good good good vibes" onPress={() => Vibration.vibrate(VIBRATION)} />
        <ChannelColors />
        <RunningUpdate />
        <Button text="Craaaaaaash" variant="destructive" onPress={crash} />
        <Button text="native CRAAAAASH" onPress={() => crashReporter.crashNatively()} />
      </ScrollView>
    </Screen>
  )
}

/**
 * These go on the content container, so that the padding scrolls along and the gap falls between
 * the sections.
 */
const styles = StyleSheet.create({
  content: { padding: spacing.containerPaddingMd, gap: spacing.contentMarginMd },
})
