/*
 * Draws the round buttons above the gallery's images. A button shows only if its callback is
 * given. Height and top padding are those of a modal detail header, so the row keeps its minimum
 * height even without buttons.
 */
import { Box, IconButton } from "@/components/ComponentsIndex"
import type { IconButtonProps } from "@/components/button/IconButton"
import { useDetailHeaderDimensions } from "@/components/header/useDetailHeaderDimensions"
import { translate } from "@/i18n/I18nIndex"

const BUTTON_SIZE = 40
const ICON_SIZE = 24

/**
 * The props come after the size, so a caller's own size would win for the icon, while the circle
 * stays 40 wide with a radius of 20.
 */
const HeaderButton = (props: IconButtonProps) => (
  <Box
    width={BUTTON_SIZE}
    height={BUTTON_SIZE}
    alignItems="center"
    justifyContent="center"
    backgroundColor="buttonLightBackground"
    style={{ borderRadius: BUTTON_SIZE / 2 }}
  >
    <IconButton size={ICON_SIZE} {...props} />
  </Box>
)

export type ImageGalleryHeaderProps = { onDismiss?: () => void; onShowGrid?: () => void }

/**
 * Two buttons stand at opposite ends. One alone stands at the start, whichever it is, as
 * space-between has nothing to spread.
 */
export const ImageGalleryHeader = ({ onDismiss, onShowGrid }: ImageGalleryHeaderProps) => {
  const { height, paddingTop } = useDetailHeaderDimensions({ modal: true })
  return (
    <Box
      flexDirection="row"
      alignItems="center"
      justifyContent="space-between"
      paddingHorizontal="screenPadding"
      paddingBottom="containerPaddingSm"
      minHeight={height}
      style={{ paddingTop }}
    >
      {onDismiss && <HeaderButton name="chevron-left" onPress={onDismiss} />}
      {onShowGrid && (
        <HeaderButton
          name="squares-2x2"
          aria-label={translate("accessibility.all-images")}
          onPress={onShowGrid}
        />
      )}
    </Box>
  )
}
