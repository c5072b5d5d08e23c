/*
 * Draws a list row that opens a contact's address and records the opening under the given target,
 * together with the record data of the surrounding section.
 */
import { ListItem, type ListItemProps } from "@/components/list-item/ListItem"
import type { RecordParams } from "@/utils/logger/LoggerIndex"
import type { RecordContextValue } from "@/utils/records/RecordContext"
import { useDetailsRecorder } from "./useDetailsRecorder"

type ContactLinkProps = Required<Pick<ListItemProps, "icon" | "title" | "titleUrl">> & {
  target: RecordParams["target"]
  onRedirect?: (context: RecordContextValue) => unknown
}

export const ContactLink = ({ target, onRedirect, ...rest }: ContactLinkProps) => {
  const record = useDetailsRecorder(target)
  return (
    <ListItem
      {...rest}
      onRedirect={(context) => {
        // The caller's callback runs first. The record is not awaited, so the row doesn't wait for
        // it.
        onRedirect?.(context)
        void record()
      }}
    />
  )
}
