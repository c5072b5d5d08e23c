/*
 * Draws the row that folds a section: a title of at most two lines and a chevron turned by the
 * progress it is given. Its expanded state is announced from expand, not from progress, so it
 * doesn't wait for the animation. The remaining props, onPress among them, go to the button.
 */
import type { SharedValue } from "react-native-reanimated"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text, type TextProps } from "@/components/text/Text"
import type { TextContent } from "@/components/text/textContent"
import { FoldChevron } from "./FoldChevron"

type FoldHeaderProps = Omit<PressableProps, "children"> &
  TextContent & { variant: TextProps["variant"]; expand: boolean; progress: SharedValue<number> }

export const FoldHeader = ({ tx, txOptions, text, variant, expand, progress, ...rest }: FoldHeaderProps) => (
  <Pressable role="button" aria-expanded={expand} flexDirection="row" alignItems="center" {...rest}>
    <Text
      flex={1}
      {...{ tx, txOptions, text, variant }}
      color="textPrimary"
      numberOfLines={2}
      marginRight="relatedContentMarginLg"
    />
    <FoldChevron progress={progress} />
  </Pressable>
)
