/*
 * Shows the user's reaction, or a thumbs up when there is none, and turns presses into calls on
 * the reactions model. Whether its menu is open lives in a state shared by the buttons below one
 * provider, so opening one closes another. A long press or the matching screen reader action
 * toggles the menu, and a choice there is sent before the menu closes.
 */
import { observer } from "mobx-react-lite"
import { AnimatedBox } from "@/components/box/AnimatedBox"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { readerActions } from "@/components/pressable/readerActions"
import { useFeedback } from "@/hooks/useFeedback"
import { translate } from "@/i18n/I18nIndex"
import type { Reactions } from "@/models/reaction/ReactionsModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useDismissal } from "@/platform/dismissal/useDismissal"
import type { ReactionType } from "@/services/api/reaction/reactionTypes"
import { ReactionIcon } from "./ReactionIcon"
import { REACTION_BUTTON_HEIGHT } from "./reactionLayout"
import { ReactionMenu } from "./ReactionMenu"
import { useReactionMenuToggle } from "./ReactionStateContext"

const ICON_SIZE = 20

export type ReactionButtonProps = Omit<PressableProps, "children" | "onPress" | "onLongPress"> & {
  reactions: Reactions
}

/** Adds a thumbs up, or takes the user's reaction back. A long press offers the other ones. */
export const ReactionButton = observer(
  ({ reactions, onPressIn, onPressOut, ...rest }: ReactionButtonProps) => {
    // May be missing; presses then send nothing, though the menu still opens and closes.
    const { account } = useStores().accountService
    // Without a `ReactionStateProvider` above, the menu never opens and toggling does nothing.
    const { isToggled, toggleMenu } = useReactionMenuToggle()
    // Spread on the button and the menu alike. If the touch itself closed the menu, the press that
    // follows would find it closed and add or remove a reaction.
    const staysOpen = useDismissal(isToggled, toggleMenu)
    // The caller's two handlers pass through here because `rest` is spread later and would
    // otherwise replace the ones that drive the feedback.
    const { feedback, ...pressHandlers } = useFeedback({ onPressIn, onPressOut })
    const { selectedReaction } = reactions
    const shownReaction = selectedReaction ?? "thumbs_up"

    const react = (type: ReactionType) => {
      // Serves for a replacement too: choosing another reaction from the menu doesn't delete the
      // old one first.
      if (account) void reactions.create(type, account.basicActorDto)
    }
    const press = () => {
      // Comes before the other branches, so that a tap with the menu open changes no reaction.
      if (isToggled) toggleMenu()
      else if (!selectedReaction) react("thumbs_up")
      else if (account) void reactions.delete(account.basicActorDto)
    }

    return (
      <>
        <Pressable
          hitSlop={8}
          aria-label={translate(`accessibility.reactions.${shownReaction}`)}
          aria-selected={selectedReaction !== null}
          aria-expanded={isToggled}
          {...staysOpen}
          {...pressHandlers}
          {...readerActions([
            { name: "longpress", label: translate("accessibility.reactions-list"), run: toggleMenu },
          ])}
          {...rest}
          onPress={press}
          onLongPress={toggleMenu}
        >
          <AnimatedBox
            height={REACTION_BUTTON_HEIGHT}
            justifyContent="center"
            paddingHorizontal="containerPaddingSm"
            backgroundColor="background"
            borderRadius="xs"
            borderWidth={selectedReaction ? 1.5 : 1}
            borderColor={selectedReaction ? "accentPrimary" : "reactionButtonBorder"}
            style={feedback}
          >
            <ReactionIcon name={shownReaction} size={ICON_SIZE} />
          </AnimatedBox>
        </Pressable>
        {isToggled && (
          <ReactionMenu
            {...staysOpen}
            selected={selectedReaction}
            onSelect={(type) => {
              react(type)
              // Closes the menu, because this `toggleMenu` comes from a render in which it was
              // open.
              toggleMenu()
            }}
          />
        )}
      </>
    )
  },
)
