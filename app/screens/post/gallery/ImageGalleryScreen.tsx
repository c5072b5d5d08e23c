/*
 * Shows images as a grid, where a press opens the full-screen view at the pressed one. That view
 * gets the same array, so the index means the same image there. Screen readers hear positions
 * counted from one: index 0 of 3 images is read as position 1.
 */
import { useNavigation } from "@react-navigation/native"
import { FlatList } from "react-native"
import { translate } from "@/i18n/I18nIndex"
import { spacing } from "@/theme/ThemeIndex"
import type { AnyParamList } from "@/utils/navigation/routes"
import { usePush } from "@/utils/navigation/usePush"
import { GalleryScreen } from "./GalleryScreen"
import { COLUMN_COUNT, GridItem } from "./GridItem"

/**
 * Serves both directions, between tiles and between rows. It has to equal the gap that GridItem
 * subtracts, or the tiles of a full row wouldn't add up to the window's width.
 */
const gap = { gap: spacing.relatedContentMargin }

type ImageGalleryScreenProps = { route: { params: AnyParamList["imageGallery"] } }

/** All images of a post. */
export const ImageGalleryScreen = ({ route }: ImageGalleryScreenProps) => {
  const { images } = route.params
  const navigation = useNavigation()
  const push = usePush()
  return (
    <GalleryScreen onDismiss={() => navigation.goBack()}>
      <FlatList
        data={images}
        keyExtractor={(_, index) => String(index)}
        numColumns={COLUMN_COUNT}
        columnWrapperStyle={gap}
        contentContainerStyle={gap}
        pagingEnabled
        renderItem={({ item, index }) => (
          <GridItem
            item={item}
            aria-label={translate("accessibility.image-of", { position: index + 1, count: images.length })}
            onPress={() => push("imageGalleryFullscreen", { images, activeIndex: index })}
          />
        )}
      />
    </GalleryScreen>
  )
}
