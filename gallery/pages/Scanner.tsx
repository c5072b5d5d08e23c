/*
 * Puts the QR scanner in a chosen look and prints the last code it read. Buttons set the variant,
 * loading and pause independently, so they can be combined freely. Scanned data goes through
 * onScanned into local state.
 */
import { useState } from "react"
import { Box, Button, QrScanner, Text } from "@/components/ComponentsIndex"

/**
 * The state's type is derived from this list, so a name added here gets both a button and a place
 * in the union.
 */
const variants = ["idle", "success", "failure", "error"] as const

export const Scanner = () => {
  const [variant, setVariant] = useState<(typeof variants)[number]>("idle")
  const [loading, setLoading] = useState(false)
  // While this is true the scanner gets undefined for onScanned, so no scan can change the code.
  const [isPaused, setIsPaused] = useState(false)
  const [code, setCode] = useState("")
  return (
    <Box flex={1}>
      <QrScanner
        flex={1}
        variant={variant}
        loading={loading}
        onScanned={isPaused ? undefined : ({ data }) => setCode(data)}
        headerProps={{ rightItem: { icon: "question-mark-circle", "aria-label": "Help", onPress: () => {} } }}
      />
      <Box padding="containerPaddingMd" gap="relatedContentMargin" backgroundColor="background">
        <Text testID="scanned" text={code || "Nothing scanned"} />
        <Box flexDirection="row" flexWrap="wrap" gap="relatedContentMargin">
          {variants.map((name) => (
            <Button key={name} size="s" text={name} onPress={() => setVariant(name)} />
          ))}
          <Button size="s" variant="secondary" text="Loading" onPress={() => setLoading(!loading)} />
          <Button
            size="s"
            variant="secondary"
            text={isPaused ? "Resume" : "Pause"}
            onPress={() => {
              setIsPaused(!isPaused)
              // Clears the code on pausing as well as on resuming, so a code that shows up after a
              // resume comes from a new scan.
              setCode("")
            }}
          />
        </Box>
      </Box>
    </Box>
  )
}
