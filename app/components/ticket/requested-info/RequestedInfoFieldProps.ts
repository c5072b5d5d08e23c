export type RequestedInfoFieldProps = {
  /** Where the form keeps this ticket's answer. */
  fieldId: string
  /** Tells the ticket from others of its type. */
  label?: string
  "aria-label": string
}
