import { useEffect } from "react"
import { Modal } from "@/components/modal/Modal"
import { useScreenModal } from "@/components/screen/useScreenModal"
import type { SheetPlaceProps } from "./SheetPlace"

/** Views can't be modal here: the screen is hidden from screen readers, and the sheet stands in the host over it. */
export const SheetPlace = ({ isOpen, children }: SheetPlaceProps) => {
  const { tooltipHostName, sheets } = useScreenModal()
  useEffect(() => (isOpen ? sheets.add() : undefined), [isOpen, sheets])
  return tooltipHostName ? <Modal hostName={tooltipHostName}>{children}</Modal> : <>{children}</>
}
