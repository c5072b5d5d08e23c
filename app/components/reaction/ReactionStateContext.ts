import { createContext, useContext, useState } from "react"
import { type ReactionState, ReactionStateModel } from "@/models/reaction/ReactionStateModel"
import { useUid } from "@/utils/useUid"

const ReactionStateContext = createContext<ReactionState | undefined>(undefined)

/** Tells the reaction buttons below which of them has its menu open. */
export const ReactionStateProvider = ReactionStateContext.Provider

/** A screen with reaction buttons has one, and calls its `scrollHandler` when its list scrolls. */
export const useReactionState = () => useState(() => ReactionStateModel.create())[0]

/** Whether the caller's menu is open, and what opens and closes it. */
export const useReactionMenuToggle = () => {
  const state = useContext(ReactionStateContext)
  const id = useUid()
  const isToggled = state?.activatedButtonId === id
  return { isToggled, toggleMenu: () => state?.activateButton(isToggled ? undefined : id) }
}
