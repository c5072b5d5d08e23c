import type { RequestOutcome } from "@/models/helpers/status"
import { useStores } from "@/models/root-store/RootStoreIndex"
import type { ActorReference } from "@/services/api/post/ActorReference"

type Message = {
  message: string
  edit: (message: string, actor: ActorReference) => Promise<RequestOutcome | undefined>
}

/** Changes that have not been sent, or that the server hasn't taken. The next editor starts with them. */
const unsavedTexts = new WeakMap<Message, string>()

const edit = async (target: Message, message: string, actor: ActorReference) => {
  unsavedTexts.set(target, message)
  const outcome = await target.edit(message, actor)
  // There may be a later change by now.
  if (outcome === "done" && unsavedTexts.get(target) === message) unsavedTexts.delete(target)
}

/** What an editor needs to change a text. It closes at once, as the text shows the change at once. */
export const useMessageEdit = (target: Message) => {
  const { account } = useStores().accountService
  return {
    defaultValues: { message: unsavedTexts.get(target) ?? target.message },
    onChange: (message: string) => {
      if (message.trim() && message !== target.message) unsavedTexts.set(target, message)
      else unsavedTexts.delete(target)
    },
    onSubmit: ({ message }: { message: string }) => {
      if (account) void edit(target, message, account.basicActorDto)
    },
  }
}
