import { useState } from "react"
import { observer } from "mobx-react-lite"
import { useCountdown } from "@/hooks/countdown/useCountdown"
import { StatusBar, type StatusBarProps } from "./StatusBar"

type SaleStatusBarProps<Status extends string> = Omit<StatusBarProps, "tx" | "text"> & {
  status: Status | "pending" | "selling"
  saleStart: Date
  /** Called when the sale begins. */
  onStart: () => void
  contents: Record<Status | "pending" | "selling", StatusBarProps>
}

const SaleStatusBarBase = <Status extends string>(props: SaleStatusBarProps<Status>) => {
  const { status, saleStart, onStart, contents, ...rest } = props
  const [wasPending] = useState(status === "pending")
  const date = useCountdown(saleStart, status === "pending" ? onStart : null)

  if (status === "selling" && !wasPending) return null
  return <StatusBar borderRadius="xs" {...contents[status]} txOptions={{ date }} {...rest} />
}

/** Counts down to the beginning of a sale, or tells why something can't be bought. Without news, it shows nothing. */
export const SaleStatusBar = observer(SaleStatusBarBase) as typeof SaleStatusBarBase
