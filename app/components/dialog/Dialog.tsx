import { NavigationContext } from "@react-navigation/native"
import { type PropsWithChildren, type ReactNode, useContext } from "react"
import type { AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { Modal } from "@/components/modal/Modal"
import { useAndroidBack } from "@/hooks/useAndroidBack"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { DialogCard } from "./DialogCard"

export type DialogProps = Omit<AnimatedBoxProps, "children" | "aria-label"> & {
  "aria-label"?: string
  children?: ReactNode
  onDismiss?: () => void
  /** Draws the dialog where it stands, not over every screen. */
  disableModal?: boolean
  avoidKeyboard?: boolean
  recordContext?: string
}

const BackButton = ({ onDismiss }: { onDismiss: () => void }) => {
  useAndroidBack(() => {
    onDismiss()
    return true
  })
  return null
}

const InDialogHost = ({ children }: PropsWithChildren) => <Modal hostName="dialog">{children}</Modal>
const InPlace = ({ children }: PropsWithChildren) => <>{children}</>

/** A centred card over a dimmed screen. Its owner stops drawing it when `onDismiss` is called. */
export const Dialog = ({ disableModal = false, recordContext, ...card }: DialogProps) => {
  const navigation = useContext(NavigationContext)
  const Place = disableModal ? InPlace : InDialogHost
  return (
    <RecordContextProvider context={recordContext}>
      {/* Over every screen, the back button is the dialog's, whichever of them is focused. */}
      <NavigationContext.Provider value={disableModal ? navigation : undefined}>
        {card.onDismiss && <BackButton onDismiss={card.onDismiss} />}
      </NavigationContext.Provider>
      <Place>
        <DialogCard {...card} />
      </Place>
    </RecordContextProvider>
  )
}
