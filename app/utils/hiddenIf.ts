import { steadyView } from "./steadyView"

/** What lies beneath something else takes neither touches nor the keyboard's focus, and screen readers pass over it. */
export const hiddenIf = (isHidden: boolean) => ({ "aria-hidden": isHidden, inert: isHidden, ...steadyView })
