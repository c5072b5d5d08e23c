import { type ComponentProps } from "react"
import { NoDataView, QrScannerHeader, Screen } from "@/components/ComponentsIndex"
import { useScannerFaqItem } from "./useScannerFaqItem"

type InactivatedScannerContainerProps = Pick<ComponentProps<typeof NoDataView>, "icon" | "tx" | "status">

/** The scanner without a camera, for somebody who may not scan, or not yet. */
export const InactivatedScannerContainer = (placeholder: InactivatedScannerContainerProps) => (
  <Screen edges={["top", "bottom"]} backgroundColor="qrScannerBackdrop">
    <QrScannerHeader headerText="Ticket scanner" rightItem={useScannerFaqItem()} />
    <NoDataView marginTop="contentMarginSm" {...placeholder} />
  </Screen>
)
