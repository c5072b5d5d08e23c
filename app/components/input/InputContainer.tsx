/*
 * Draws the frame around a field's content and passes presses on it to the owner. The outer
 * animated box takes the ref, the owner's style and the press feedback; the Pressable inside it
 * holds the bordered row, and the helper line stands below, outside the Pressable. Disabled and
 * error choose the colours on render, while focus and the label's position come in as shared
 * values that the owner writes. It keeps no text of its own, so showing the clear button is up to
 * the owner too.
 */
import { forwardRef, type ReactNode } from "react"
import { type StyleProp, StyleSheet, type View, type ViewStyle } from "react-native"
import { LinearTransition, type SharedValue, useSharedValue } from "react-native-reanimated"
import { AnimatedBox, type AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { Box } from "@/components/box/Box"
import { Icon, type IconName } from "@/components/icon/Icon"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { detailSectionTransition } from "@/components/transitions/detailSectionTransition"
import { useFeedback } from "@/hooks/useFeedback"
import { translate, type TxKeyPath, type TxOptions } from "@/i18n/I18nIndex"
import { borderRadii, INPUT_HEIGHT, type ReColor } from "@/theme/ThemeIndex"
import { ApplyButton, type ApplyButtonProps } from "./ApplyButton"
import { ClearButton } from "./ClearButton"
import { FloatingLabel } from "./FloatingLabel"
import { HelperText, type HelperTextContent } from "./HelperText"
import {
  INPUT_BUTTON_HORIZONTAL_PADDING,
  INPUT_BUTTON_MULTILINE_PADDING_BOTTOM,
  INPUT_BUTTON_MULTILINE_PADDING_TOP,
  INPUT_CONTAINER_LABEL_OFFSET,
  TEXT_BOX_HEIGHT,
} from "./inputLayout"
import { keepsFieldFocus } from "./fieldFocus"
import { TrailingItem } from "./TrailingItem"
import { useFrameBorder } from "./useFrameBorder"
import { useInputColors } from "./useInputColors"
import { useTextScale } from "./useTextScale"

const layoutTransition = detailSectionTransition(LinearTransition)?.duration(3999)

/** The text input is what people reach; the frame around it only widens it. */
const aroundTextInput: PressableProps = {
  accessible: false,
  role: undefined,
  tabIndex: -1,
  ...keepsFieldFocus,
}

/**
 * The background is taken out of the box's props because it belongs to the bordered row. On the
 * outer box it would also lie behind the helper line.
 */
export type InputContainerProps = Omit<AnimatedBoxProps, "children" | "backgroundColor" | "style" | "ref"> &
  HelperTextContent &
  Pick<PressableProps, "onPress" | "onPressIn" | "onPressOut"> & {
    /**
     * Put into a box of one text line's height, which moves down by the label offset when there is
     * a label.
     */
    children?: ReactNode
    label?: string
    labelTx?: TxKeyPath
    labelTxOptions?: TxOptions
    multiline?: boolean
    buttonHeight?: number
    backgroundColor?: ReColor
    disabled?: boolean
    icon?: IconName
    trailingIcon?: IconName
    loading?: boolean
    /**
     * The clear button is there only while this is set, so an owner hides it by passing undefined.
     */
    onClear?: () => void
    applyButton?: ApplyButtonProps
    /** Whether the label is raised. */
    isActive?: SharedValue<boolean>
    /**
     * Without it the border keeps its resting colour.
     */
    isFocused?: SharedValue<boolean>
    enableLayoutAnimation?: boolean
    /** What the frame is to screen readers and the keyboard where it is itself the control. */
    control?: Pick<PressableProps, "role" | "aria-label" | "aria-expanded" | "aria-valuetext"> & {
      "aria-controls"?: string
    }
    /** Names the line below to the control that it describes. */
    lineId?: string
    /**
     * Goes on the outer box, before the feedback style, which wins where both set the same
     * property.
     */
    style?: StyleProp<ViewStyle>
  }

/** The frame that all fields share: a border, a floating label, what stands beside the text, and a line below. */
export const InputContainer = forwardRef<View, InputContainerProps>((props, ref) => {
  const {
    children,
    label,
    labelTx,
    labelTxOptions,
    multiline = false,
    buttonHeight = INPUT_HEIGHT,
    backgroundColor,
    disabled = false,
    error,
    helperText,
    helperTx,
    helperTxOptions,
    icon,
    trailingIcon,
    loading = false,
    onClear,
    applyButton,
    isActive,
    isFocused,
    onPress,
    onPressIn,
    onPressOut,
    enableLayoutAnimation,
    control = aroundTextInput,
    lineId,
    style,
    ...box
  } = props
  // For frames without an isActive of their own: their label stays raised. It is made on every
  // path because a hook can't be called conditionally.
  const alwaysActive = useSharedValue(true)
  const colors = useInputColors({ disabled, error: Boolean(error) })
  // The error changes only the colour at rest. On focus the border goes from there to the same
  // focused colour as without an error.
  const border = useFrameBorder(colors.borderColor, isFocused)
  // The owner's press-in and press-out handlers are handed to useFeedback, and the handlers it
  // returns go on the Pressable. The feedback style goes on the outer box instead, so the helper
  // line moves with the frame.
  const { feedback, ...pressHandlers } = useFeedback({ scale: 0.985, onPressIn, onPressOut })
  // The key wins over the plain label. An empty result counts as no label: nothing floats, and the
  // content isn't moved down.
  const labelText = labelTx ? translate(labelTx, labelTxOptions) : label

  const textScale = useTextScale()
  // A single line without a label keeps its height at any text size. With a label, a buttonHeight
  // of 50 at a text scale of 1.5 gives 75.
  const height = buttonHeight * (labelText || multiline ? textScale : 1)
  // Half the height makes the ends of a single line fully round, 37.5 for a height of 75, so it
  // has to come from the scaled height. The Pressable and the row share the radius to keep the
  // same outline.
  const radius = { borderRadius: multiline ? borderRadii.s : height / 2 }

  // When disabled, the Pressable also gets pointerEvents "none", which covers the views inside it:
  // disabled alone would stop only its own presses and leave the text input and buttons within
  // reach.
  return (
    <AnimatedBox
      ref={ref}
      {...box}
      layout={enableLayoutAnimation ? layoutTransition : undefined}
      style={[style, feedback]}
    >
      <Pressable
        {...control}
        {...pressHandlers}
        onPress={onPress}
        style={radius}
        {...(disabled && { disabled, pointerEvents: "none" })}
      >
        <AnimatedBox
          flexDirection="row"
          alignItems={multiline ? "flex-start" : "center"}
          height={height}
          borderWidth={1}
          backgroundColor={backgroundColor ?? colors.backgroundColor}
          style={[styles.frame, radius, border]}
        >
          {icon && <Icon name={icon} marginRight="relatedContentMargin" />}
          <Box flex={1} style={multiline && styles.multilineContent}>
            {labelText ? (
              <FloatingLabel
                text={labelText}
                color={colors.labelColor}
                multiline={multiline}
                isActive={isActive ?? alwaysActive}
              />
            ) : null}
            <Box
              flexDirection="row"
              height={TEXT_BOX_HEIGHT * textScale}
              top={labelText ? INPUT_CONTAINER_LABEL_OFFSET * textScale : 0}
            >
              {children}
            </Box>
          </Box>
          {onClear && <ClearButton onClear={onClear} />}
          <TrailingItem icon={trailingIcon} loading={loading} />
          {applyButton && <ApplyButton {...applyButton} />}
        </AnimatedBox>
      </Pressable>
      <HelperText
        id={lineId}
        {...{ error, helperText, helperTx, helperTxOptions }}
        marginTop="relatedContentMarginSm"
        style={styles.line}
      />
    </AnimatedBox>
  )
})
InputContainer.displayName = "InputContainer"

/**
 * The row and the line below use the same horizontal padding, so a change to one without the other
 * would put the helper text out of line with the field.
 */
const styles = StyleSheet.create({
  frame: { paddingHorizontal: INPUT_BUTTON_HORIZONTAL_PADDING },
  multilineContent: {
    alignSelf: "stretch",
    marginTop: INPUT_BUTTON_MULTILINE_PADDING_TOP,
    marginBottom: INPUT_BUTTON_MULTILINE_PADDING_BOTTOM,
  },
  line: { marginLeft: INPUT_BUTTON_HORIZONTAL_PADDING },
})
