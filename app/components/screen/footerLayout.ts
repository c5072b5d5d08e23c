export const BUTTON_STACK_VERTICAL_PADDING = "containerPaddingMd"
/** For screens that reserve room for a stack inside the bottom tab bar. */
export const BUTTON_STACK_WITHIN_TAB_BAR_PADDING_BOTTOM = "containerPaddingSm"
