import type { BottomTabParamList } from "./routes"

type TabName = keyof BottomTabParamList

/** Some tabs take each other's place. */
export const hasTab = (tab: TabName, hasCareerEnabled: boolean): boolean => {
  switch (tab) {
    case "careerStack":
      return hasCareerEnabled
    case "explorerStack":
      return !hasCareerEnabled
    case "offersStack":
      return __FLAGS__.OFFERS_APP_1
    case "notificationStack":
      return !__FLAGS__.OFFERS_APP_1
    default:
      return true
  }
}

/** The tab that opens a route: all have the common routes, so home stands in for one that the student lacks. */
export const getOpenableTab = <Tab extends TabName>(tab: Tab, hasCareerEnabled: boolean) =>
  hasTab(tab, hasCareerEnabled) ? tab : "homeStack"
