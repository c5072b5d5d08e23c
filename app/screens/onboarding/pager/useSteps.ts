import { useState } from "react"
import { Keyboard } from "react-native"
import { useAndroidBack } from "@/hooks/HooksIndex"
import type { Scroll } from "./StepProps"

type StepsOptions = {
  initialPage?: number
  lastPage: number
  /** Records a move. */
  onScroll: (page: number) => void
  /** Answers the back button on the first page; false leaves it to the navigator. */
  onBack: () => unknown
}

/** Where a pager stands. Only its own buttons and the back button move it. */
export const useSteps = ({ initialPage = 0, lastPage, onScroll, onBack }: StepsOptions) => {
  const [place, setPlace] = useState({ page: initialPage, animated: false })

  const scroll: Scroll = (target, animated = true) => {
    const page = Math.min(target, lastPage)
    onScroll(page)
    Keyboard.dismiss()
    setPlace({ page, animated })
  }
  useAndroidBack(() => {
    if (place.page === 0) return onBack()
    setPlace({ page: place.page - 1, animated: true })
    return true
  })

  return { ...place, scroll }
}
