import type { PropsWithChildren } from "react"

export type SheetPlaceProps = PropsWithChildren<{ isOpen: boolean }>

/** Where a sheet within a screen stands: here, beside what it covers. */
export const SheetPlace = ({ children }: SheetPlaceProps) => <>{children}</>
