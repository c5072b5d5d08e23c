import { StatusBar } from "react-native"
import { ScreenBody, type ScreenBodyProps } from "./ScreenBody"

export type OutsideScreenProps = ScreenBodyProps & { statusBar?: "light-content" | "dark-content" }

/** A screen outside the navigation tree. The start gates use it, so it loads none of the navigation. */
export const OutsideScreen = ({ statusBar, ...body }: OutsideScreenProps) => (
  <>
    <StatusBar barStyle={statusBar} />
    <ScreenBody {...body} />
  </>
)
