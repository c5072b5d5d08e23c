import { AppEnvIndicator, Box, Button, ScreenFooter, StatusBar, Text } from "@/components/ComponentsIndex"
import { KivoSystemsStatusBar } from "@/components/kivo-systems-status-bar/KivoSystemsStatusBar"
import { sampleStore } from "../sampleStore"
import { Page } from "./Page"

const variants = ["info", "alert", "success", "inactive"] as const

export const Banners = () => (
  <KivoSystemsStatusBar>
    <AppEnvIndicator />
    <Page>
      <Text text="Banners" variant="titleLg" marginBottom="contentMarginSm" />
      <Box gap="relatedContentMargin">
        {variants.map((variant) => (
          <StatusBar
            key={variant}
            variant={variant}
            icon="clock"
            text={`Release in 00 : 04 : 59`}
            zIndex="sunflower"
          />
        ))}
      </Box>
    </Page>
    <ScreenFooter>
      <Button
        text="Heavy traffic"
        onPress={() => {
          sampleStore.circuitBreakerActive = !sampleStore.circuitBreakerActive
        }}
      />
    </ScreenFooter>
  </KivoSystemsStatusBar>
)
