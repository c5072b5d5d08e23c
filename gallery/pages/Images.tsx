/*
 * Shows the image grid with one to five pictures, each under its count, and then the previews of
 * the sample uploads in a row.
 */
import { Box, ImageGrid, Text } from "@/components/ComponentsIndex"
import { ImagePreview } from "@/modules/post/editor/ImagePreview"
import { sampleImages } from "../samples/images"
import { uploads } from "../samples/uploads"
import { Page } from "./Page"

/**
 * A count of 3 takes the samples at 0, 1 and 2. With fewer samples, slice returns those that
 * exist. Each preview also gets its index and the total number.
 */
export const Images = () => (
  <Page>
    {[1, 2, 3, 4, 5].map((count) => (
      <Box key={count} marginBottom="contentMarginMd" gap="relatedContentMargin">
        <Text variant="titleXs" color="textSecondary" text={`${count}`} />
        <ImageGrid images={sampleImages.slice(0, count)} height={180} />
      </Box>
    ))}
    <Box flexDirection="row" gap="relatedContentMarginSm">
      {uploads.map((fileUpload, index) => (
        <ImagePreview
          key={fileUpload.key}
          {...{ fileUpload, index, length: uploads.length }}
          onDelete={() => {}}
        />
      ))}
    </Box>
  </Page>
)
