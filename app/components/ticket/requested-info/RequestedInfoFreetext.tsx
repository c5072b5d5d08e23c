/*
 * Binds a text field to the answer part of the ticket's path in the form.
 */
import { FormField } from "@/components/form/FormField"
import type { RequestedInfoFieldProps } from "./RequestedInfoFieldProps"

export const RequestedInfoFreetext = ({ fieldId, ...rest }: RequestedInfoFieldProps) => (
  <FormField name={`${fieldId}.answer`} {...rest} />
)
