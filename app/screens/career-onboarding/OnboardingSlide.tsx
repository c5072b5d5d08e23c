/*
 * Draws one page of the career intro: picture, title, description and icon from top to bottom. The
 * index tells useSlideStyle which page this is, so that opacity and scale follow the pager's
 * offset. The content also has an entering transition of its own when it is mounted.
 */
import { FadeInDown } from "react-native-reanimated"
import { StyleSheet } from "react-native"
import { AnimatedBox, Box, Icon, Image, Text } from "@/components/ComponentsIndex"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { flexStyles } from "@/theme/ThemeIndex"
import type { CareerSlideData } from "./useCareerOnboardingData"
import { useSlideStyle } from "./useSlideStyle"

const ICON_SIZE = 48

/**
 * Built once for the module, so the slides share it and a render doesn't make a new one.
 */
const slideContentEntering = detailSectionTransition(FadeInDown)

/**
 * The recordId stays with the parent, which uses it as the key and in the records.
 */
type OnboardingSlideProps = Omit<CareerSlideData, "recordId"> & { index: number }

/**
 * Two nested boxes keep the animations apart: the outer one takes the style that follows the
 * offset, the inner one the entering transition. On a single view both could act on the same
 * properties.
 */
export const OnboardingSlide = ({ index, imageSrc, titleTx, descriptionTx, icon }: OnboardingSlideProps) => (
  <AnimatedBox flex={1} style={useSlideStyle(index)}>
    <AnimatedBox
      flex={1}
      justifyContent="flex-end"
      gap="containerPaddingLg"
      paddingTop="containerPaddingMd"
      paddingBottom="containerPaddingXl"
      entering={slideContentEntering}
    >
      <Image aria-hidden source={imageSrc} contentFit="contain" style={flexStyles.flex} />
      <Box gap="relatedContentMargin" marginHorizontal="containerPaddingXl">
        <Text role="heading" tx={titleTx} variant="titleMd" color="appOnboardingTitle" textAlign="center" />
        <Text tx={descriptionTx} variant="bodyMd" textAlign="center" />
      </Box>
      <Icon {...icon} size={ICON_SIZE} color="accentPrimary" style={styles.icon} />
    </AnimatedBox>
  </AnimatedBox>
)

/**
 * Centres the icon by itself, as the column around it doesn't align its children.
 */
const styles = StyleSheet.create({ icon: { alignSelf: "center" } })
