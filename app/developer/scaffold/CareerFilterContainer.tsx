import type { PropsWithChildren } from "react"
import { observer } from "mobx-react-lite"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { CareerFilterFormProvider } from "@/modules/ModulesIndex"

/** Gives the screen within the form of the career filter, whose boxes it ticks. */
export const CareerFilterContainer = observer(({ children }: PropsWithChildren) => (
  <CareerFilterFormProvider careerFilter={useStores().careerFilter}>{children}</CareerFilterFormProvider>
))
