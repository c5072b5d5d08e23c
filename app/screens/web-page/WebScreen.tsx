import type { AnyParamList } from "@/utils/navigation/routes"
import { WebPage } from "./WebPage"

/** Any page, under a header that the caller names. */
export const WebScreen = ({ route }: { route: { params: AnyParamList["webScreen"] } }) => (
  <WebPage title={route.params.headerText} url={route.params.path} />
)
