/*
 * Shows toasters over a page that sits in a stack of two like screens. Each screen has its own
 * choice of toaster, while the count of dismissals lives above the navigator and is shared. The
 * buttons for opening a screen and going back let a toaster be watched while the screen beneath it
 * changes.
 */
import { useState } from "react"
import { useNavigation } from "@react-navigation/native"
import { createNativeStackNavigator } from "@react-navigation/native-stack"
import { Box, Button, ErrorToaster, Text, Toaster } from "@/components/ComponentsIndex"
import type { ToasterVariant } from "@/components/toaster/getToasterColors"
import { Page } from "./Page"
import { Section } from "./Section"

const variants: ToasterVariant[] = ["neutral", "alert", "info", "success", "warning"]
/**
 * Made once, outside the components: a navigator created during render would be a new component
 * type each time, and its screens would lose their state.
 */
const Stack = createNativeStackNavigator()

const Choice = ({ onDismiss, dismissals }: { onDismiss: () => void; dismissals: number }) => {
  const navigation = useNavigation<{ navigate: (name: string) => void; goBack: () => void }>()
  // Undefined means that no toaster is shown. The variant is also the toaster's key, so choosing
  // another while one is up mounts a fresh toaster instead of recolouring the old one.
  const [variant, setVariant] = useState<ToasterVariant>()
  // Kept apart from the variant, so the long toaster can be up together with another.
  const [isLong, setIsLong] = useState(false)
  // ErrorToaster stays mounted and is steered by this message alone. Pressing "error" twice sets
  // an equal string, which React treats as no change.
  const [error, setError] = useState<string>()

  return (
    <>
      <Page>
        <Section title="toasters">
          {variants.map((name) => (
            <Button key={name} text={name} size="m" variant="secondary" onPress={() => setVariant(name)} />
          ))}
          <Button text="long" size="m" variant="secondary" onPress={() => setIsLong(true)} />
          <Button
            text="error"
            size="m"
            variant="secondary"
            onPress={() => setError("No more tickets left")}
          />
          <Button text="no error" size="m" variant="secondary" onPress={() => setError(undefined)} />
        </Section>
        <Section title="beneath a toaster">
          <Button text="Open screen" size="m" onPress={() => navigation.navigate("second")} />
          <Button text="Go back" size="m" onPress={() => navigation.goBack()} />
        </Section>
        <Text testID="dismissals" text={`${dismissals} dismissed`} />
      </Page>
      {variant && (
        <Toaster
          key={variant}
          variant={variant}
          text="Your ticket is on its way to Bo Ek."
          ctaText="Undo"
          onPress={() => setVariant(undefined)}
          onDismiss={() => {
            setVariant(undefined)
            // This is the prop of Choice, which adds to the shared count. The handler for "Undo"
            // only clears the variant, and dismissing the long toaster isn't counted either.
            onDismiss()
          }}
        />
      )}
      {isLong && (
        <Toaster
          variant="warning"
          text="The spring ball has changed its place. Doors open at 18:00, your ticket holds as it is, and nobody needs to do anything about it at all."
          onDismiss={() => setIsLong(false)}
        />
      )}
      <ErrorToaster errorMessage={error} />
    </>
  )
}

export const Toasters = () => {
  // Held here so that going back, which unmounts the second screen, doesn't lose the count: a
  // dismissal made there still shows on the first.
  const [dismissals, setDismissals] = useState(0)
  // Passed as a render callback, not as a component, so it can close over the count. A new
  // function on each render would remount the screen if it were used as its component.
  const drawChoice = () => (
    <Choice dismissals={dismissals} onDismiss={() => setDismissals((count) => count + 1)} />
  )
  return (
    <Box flex={1}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="first">{drawChoice}</Stack.Screen>
        <Stack.Screen name="second">{drawChoice}</Stack.Screen>
      </Stack.Navigator>
    </Box>
  )
}
