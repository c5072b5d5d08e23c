import { Box, ImageGrid, Text } from "@/components/ComponentsIndex"
import { sampleImages } from "../samples/images"
import { Page } from "./Page"

export const Images = () => (
  <Page>
    {[1, 2, 3, 4, 5].map((count) => (
      <Box key={count} marginBottom="contentMarginMd" gap="relatedContentMargin">
        <Text variant="titleXs" color="textSecondary" text={`${count}`} />
        <ImageGrid images={sampleImages.slice(0, count)} height={180} />
      </Box>
    ))}
  </Page>
)
