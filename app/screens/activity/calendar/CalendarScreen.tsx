import { Screen } from "@/components/ComponentsIndex"
import { AppSearchScreen } from "@/modules/ModulesIndex"
import { CalendarContainer } from "./CalendarContainer"

/** What comes up, from everyone whom the student follows. */
export const CalendarScreen = () => (
  <AppSearchScreen tab="calendar">
    <Screen>
      <CalendarContainer />
    </Screen>
  </AppSearchScreen>
)
