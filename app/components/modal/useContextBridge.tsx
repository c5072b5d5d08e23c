/*
 * Reads the contexts around an overlay and returns a function that wraps content in providers with
 * the same values. React looks contexts up where an element is mounted, which for an overlay is
 * the host, so without this its content would see the host's surroundings.
 */
import { type ReactNode, useContext } from "react"
import { NavigationContext, NavigationRouteContext } from "@react-navigation/native"
import { FormProvider, useFormContext } from "react-hook-form"
import { RecordContext } from "@/utils/records/RecordContext"
import { ScreenHostContext } from "./ScreenHostContext"

/** Carries the surroundings of an overlay, its screen, form and record context, into the host that draws it. */
export const useContextBridge = () => {
  const navigation = useContext(NavigationContext)
  const route = useContext(NavigationRouteContext)
  const screenHost = useContext(ScreenHostContext)
  const recordContext = useContext(RecordContext)
  // There may be no form around the overlay, so the form's provider is added only when one is
  // found.
  const form = useFormContext()

  // Holds the values of the current render. Modal calls it after every render, which keeps the
  // host's copy up to date.
  const bridge = (content: ReactNode) => (
    <NavigationContext.Provider value={navigation}>
      <NavigationRouteContext.Provider value={route}>
        <ScreenHostContext.Provider value={screenHost}>
          <RecordContext.Provider value={recordContext}>
            {form ? <FormProvider {...form}>{content}</FormProvider> : content}
          </RecordContext.Provider>
        </ScreenHostContext.Provider>
      </NavigationRouteContext.Provider>
    </NavigationContext.Provider>
  )
  return bridge
}
