export type RadioPressEvent = {
  /** Keeps the option from being selected, when it is called before the handler returns. */
  preventDefault: () => void
  /** Selects the option after all. */
  runDefault: () => void
}

export type RadioOption<Value = unknown> = {
  value: Value
  label: string
  helperText?: string
  disabled?: boolean
  /** Choosing it opens a question. */
  asksFirst?: boolean
  onPress?: (event: RadioPressEvent) => void
}
