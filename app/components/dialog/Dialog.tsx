import type { ReactNode } from "react"
import type { AnimatedBoxProps } from "@/components/box/AnimatedBox"
import { DismissOnBack } from "@/components/modal/DismissOnBack"
import { Modal, type ModalProps } from "@/components/modal/Modal"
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

const InDialogHost = (props: ModalProps) => <Modal hostName="dialog" {...props} />
const InPlace = ({ onDismiss, children }: ModalProps) => (
  <>
    {onDismiss && <DismissOnBack onDismiss={onDismiss} />}
    {children}
  </>
)

/** A centred card over a dimmed screen. Its owner stops drawing it when `onDismiss` is called. */
export const Dialog = ({ disableModal = false, recordContext, ...card }: DialogProps) => {
  const Place = disableModal ? InPlace : InDialogHost
  return (
    <RecordContextProvider context={recordContext}>
      <Place onDismiss={card.onDismiss}>
        <DialogCard {...card} />
      </Place>
    </RecordContextProvider>
  )
}
