/*
 * Lets areas be drawn on a map into a form field and prints the field's value beneath it. The form
 * owns the areas, while local state says whether drawing is on. The button flips that state, and a
 * new value from the map select turns it off again.
 */
import { useState } from "react"
import { FormProvider, useForm, useWatch } from "react-hook-form"
import { Box, Button, MapAreaSelect, Screen, Text } from "@/components/ComponentsIndex"

export const MapAreas = () => {
  const form = useForm<{ areas: { latitude: number; longitude: number }[][] | null }>({
    defaultValues: { areas: null },
  })
  const [isDrawing, setIsDrawing] = useState(false)
  // Subscribes to the field, so the printed JSON follows a change from the map as well as from
  // Clear, which prints "null".
  const areas = useWatch({ control: form.control, name: "areas" })

  return (
    <Screen>
      <FormProvider {...form}>
        <MapAreaSelect
          name="areas"
          flex={1}
          canvasActive={isDrawing}
          onValueChange={() => setIsDrawing(false)}
        />
      </FormProvider>
      <Box flexDirection="row" gap="relatedContentMargin" padding="screenPadding">
        <Button size="s" variant="destructive" text="Clear" onPress={() => form.setValue("areas", null)} />
        <Button size="s" text={isDrawing ? "Cancel" : "Draw"} onPress={() => setIsDrawing(!isDrawing)} />
      </Box>
      <Text testID="areas" variant="bodyXs" numberOfLines={1} text={JSON.stringify(areas)} />
    </Screen>
  )
}
