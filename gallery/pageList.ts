import type { ComponentType } from "react"
import { MaintenanceScreen, NetworkTroubleScreen, UpdateScreen } from "@/screens/ScreensIndex"
import { Banners } from "./pages/Banners"
import { Buttons } from "./pages/Buttons"
import { Choices } from "./pages/Choices"
import { ErrorPage } from "./pages/ErrorPage"
import { Fields } from "./pages/Fields"
import { Forms } from "./pages/Forms"
import { Icons } from "./pages/Icons"
import { Overlays } from "./pages/Overlays"
import { Tabs } from "./pages/Tabs"
import { Texts } from "./pages/Texts"

export const pages: Record<string, ComponentType> = {
  banners: Banners,
  buttons: Buttons,
  choices: Choices,
  error: ErrorPage,
  fields: Fields,
  forms: Forms,
  icons: Icons,
  maintenance: MaintenanceScreen,
  "network-trouble": NetworkTroubleScreen,
  overlays: Overlays,
  tabs: Tabs,
  texts: Texts,
  update: UpdateScreen,
}
