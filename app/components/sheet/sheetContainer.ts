import type { ComponentType, PropsWithChildren } from "react"

/** What a modal sheet is drawn in; the sheet's own container where there is none. */
export const sheetContainer: ComponentType<PropsWithChildren> | undefined = undefined
