import { CardPressable, type CardPressableProps } from "@/components/pressable/CardPressable"

/** A card that stands out from the ground of a feed module. */
export const FeedModuleCard = (props: CardPressableProps) => (
  <CardPressable
    backgroundColor="background"
    borderWidth={1}
    borderColor="feedModuleBorder"
    borderRadius="s"
    {...props}
  />
)
