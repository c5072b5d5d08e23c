/*
 * Shows a membership period with its name, length and price, and puts it into the cart when
 * pressed. An ordinary period acts as a checkbox that each press toggles. One for life shows a
 * chevron instead, is only ever added here, and calls `onLifetimePress`. Press state from
 * `useCheckboxActive` goes to the checkbox, so that it reacts to a touch anywhere on the card.
 */
import { observer } from "mobx-react-lite"
import { Box } from "@/components/box/Box"
import { useCheckboxActive } from "@/components/checkbox/useCheckboxActive"
import { Icon } from "@/components/icon/Icon"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { Text } from "@/components/text/Text"
import type { MembershipEntryCategory } from "@/models/cart/MembershipEntryCategoryModel"
import { SEPARATOR_WIDTH } from "@/theme/ThemeIndex"
import { InCartCheckbox } from "./InCartCheckbox"
import { MembershipPeriodStatusBar } from "./MembershipPeriodStatusBar"

const INDICATOR_HEIGHT = 23

/**
 * The card sets `onPress` itself, so callers can't pass one.
 */
type MembershipPeriodCardProps = Omit<PressableProps, "children" | "disabled" | "onPress"> & {
  membershipEntryCategory: MembershipEntryCategory
  /** Draws a line above the card. */
  separator?: boolean
  /**
   * Can only disable more: `false` doesn't open a period that isn't selling or is already owned.
   */
  disabled?: boolean
  /** A period for life has been put into the cart. */
  onLifetimePress: () => void
}

/** A membership period that can be put into the cart. */
export const MembershipPeriodCard = observer((props: MembershipPeriodCardProps) => {
  const {
    membershipEntryCategory,
    separator = false,
    onLifetimePress,
    onPressIn,
    onPressOut,
    ...rest
  } = props
  // The caller's press handlers go through this hook, and its own are spread after `rest`. It must
  // stay above the early return, as hooks may not be skipped.
  const { active, ...pressHandlers } = useCheckboxActive({ onPressIn, onPressOut })
  const { period, hasBeenAdded, toggleInCart } = membershipEntryCategory
  if (!period) return null

  const { key, name, periodLabel, priceLabels, status, alreadyOwned, isLifetime } = period
  const disabled = props.disabled || status !== "selling" || alreadyOwned

  // Asks the model for `hasBeenAdded`, as the value taken out above is that of the last render. On
  // two quick presses for life, the first adds the period and the second finds it added and leaves
  // it there.
  const press = () => {
    // The second of two quick presses must not take it out again, and may come before the next render.
    if (!isLifetime || !membershipEntryCategory.hasBeenAdded) toggleInCart()
    // Runs after the toggle, so the period is in the cart by then, and also runs for one that was
    // there before.
    if (isLifetime) onLifetimePress()
  }

  return (
    <Pressable
      flexDirection="row"
      alignItems="center"
      gap="relatedContentMargin"
      marginHorizontal="screenPadding"
      paddingVertical="containerPaddingLg"
      borderTopWidth={separator ? SEPARATOR_WIDTH : 0}
      borderTopColor="separator"
      {...(!isLifetime && { role: "checkbox", "aria-checked": hasBeenAdded })}
      {...rest}
      {...pressHandlers}
      disabled={disabled}
      onPress={press}
    >
      <Box flex={1} gap="relatedContentMargin">
        {"saleStart" in period && <MembershipPeriodStatusBar key={key} period={period} />}
        <Text text={name} variant="bodyMdBold" />
        <Text text={periodLabel} variant="bodySm" />
        <Text text={priceLabels.netPriceLabel} variant="bodyLgBold" />
        {alreadyOwned && (
          <Box
            alignSelf="flex-start"
            justifyContent="center"
            minHeight={INDICATOR_HEIGHT}
            paddingHorizontal="containerPaddingSm"
            borderRadius="xs"
            backgroundColor="membershipPeriodCardActiveMemberIndicatorBackground"
          >
            <Text
              tx="membership-checkout.membership-period-card.already-owned-indicator"
              variant="bodySmBoldTemp"
              color="membershipPeriodCardActiveMemberIndicatorText"
            />
          </Box>
        )}
      </Box>
      {isLifetime ? (
        <Icon name="chevron-right" color={disabled ? "iconDisabled" : "icon"} />
      ) : (
        <InCartCheckbox {...{ membershipEntryCategory, active, disabled }} />
      )}
    </Pressable>
  )
})
