/*
 * Shows status bars in their variants, running countdowns, and a footer button that switches the
 * traffic state in the sample store. That store is the same object `Gallery` provides to all
 * components, so the switch reaches whatever reads it from there.
 */
import { useState } from "react"
import { AppEnvIndicator, Box, Button, ScreenFooter, StatusBar, Text } from "@/components/ComponentsIndex"
import { KivoSystemsStatusBar } from "@/components/kivo-systems-status-bar/KivoSystemsStatusBar"
import { useCountdown } from "@/hooks/countdown/useCountdown"
import { Time } from "@/utils/Time"
import { sampleStore } from "../sampleStore"
import { Page } from "./Page"

const variants = ["info", "alert", "success", "inactive"] as const

/**
 * `time` is in milliseconds, counted from the moment of the call.
 */
const inTime = (time: number) => new Date(Date.now() + time)

const Countdowns = () => {
  // The initialiser runs on the first render only. Dates made anew in each render would move along
  // with the clock, and no countdown would get nearer its end.
  const [dates] = useState(() => [inTime(2 * Time.DAY), inTime(Time.HOUR), inTime(15 * Time.SECOND)])
  const texts = [
    useCountdown(dates[0]),
    useCountdown(dates[1], undefined, { removeSpaces: true }),
    useCountdown(dates[2]),
  ]
  return texts.map((text, index) => (
    <StatusBar key={index} icon="clock" text={`Release: ${text}`} zIndex="sunflower" />
  ))
}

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
            text="On sale until Friday"
            zIndex="sunflower"
          />
        ))}
        <Countdowns />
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
