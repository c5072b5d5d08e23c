/*
 * Wraps its caller's content in a pressable that opens the partner's link; onPress comes last, so
 * nothing passed in replaces it.
 */
import { observer } from "mobx-react-lite"
import { Pressable, type PressableProps } from "@/components/pressable/Pressable"
import { useBrovantaLinker } from "./useBrovantaLinker"

/** Leads to the insurance partner. */
export const BrovantaLinker = observer((props: Omit<PressableProps, "onPress">) => {
  const open = useBrovantaLinker()
  return <Pressable {...props} onPress={open} />
})
