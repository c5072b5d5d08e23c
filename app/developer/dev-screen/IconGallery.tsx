/*
 * Shows the app's glyphs on request, first packed in a grid and then in rows beside their names.
 */
import { useState } from "react"
import { Box, Button, Icon, Text } from "@/components/ComponentsIndex"
import { glyphMap, type GlyphName } from "@/components/icon/glyphMap"

const names = Object.keys(glyphMap).sort() as GlyphName[]
/**
 * Each name comes twice, in the plain half and then in the solid one. The flag is part of the key
 * to keep the two apart: a glyph called "star" would give "starfalse" and "startrue".
 */
const icons = [false, true].flatMap((solid) => names.map((name) => ({ name, solid, key: `${name}${solid}` })))

const Icons = () => (
  <>
    <Box flexDirection="row" flexWrap="wrap" gap="relatedContentMargin">
      {icons.map(({ key, ...icon }) => (
        <Icon key={key} {...icon} />
      ))}
    </Box>
    {icons.map(({ key, ...icon }) => (
      <Box key={key} flexDirection="row" alignItems="center" gap="relatedContentMargin">
        <Icon {...icon} />
        <Text text={icon.name} />
      </Box>
    ))}
  </>
)

export const IconGallery = () => {
  // Starts hidden, so that the long gallery is mounted only once it is asked for.
  const [isShown, setIsShown] = useState(false)
  return (
    <>
      <Button
        text="Show icons"
        variant="tertiary"
        marginVertical="contentMarginMd"
        onPress={() => setIsShown(!isShown)}
      />
      {isShown && <Icons />}
    </>
  )
}
