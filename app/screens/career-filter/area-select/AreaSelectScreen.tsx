import { DetailHeader, MapAreaSelect, Screen } from "@/components/ComponentsIndex"
import { useToggle } from "@/hooks/useToggle"
import { ActionBar } from "./ActionBar"
import { MAP_PADDING } from "./actionBarLayout"

/** Draws the areas of the career filter on a map, each after a press on "Draw". */
export const AreaSelectScreen = () => {
  const [isDrawing, toggleDrawing] = useToggle()
  return (
    <Screen>
      <DetailHeader modal headerTx="career.filter.select-search-areas.header-text" />
      <MapAreaSelect
        name="areas"
        flex={1}
        canvasActive={isDrawing}
        onValueChange={toggleDrawing.off}
        mapPadding={MAP_PADDING}
      />
      <ActionBar isDrawing={isDrawing} onToggleDrawing={toggleDrawing} />
    </Screen>
  )
}
