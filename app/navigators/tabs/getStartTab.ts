import type { BottomTabParamList } from "@/utils/navigation/routes"

/** A student without upcoming activities starts among the jobs, if there are any for them. */
export const getStartTab = (
  hasUpcomingActivities: string,
  hasCareerEnabled: boolean,
): keyof BottomTabParamList =>
  hasUpcomingActivities === "no" && hasCareerEnabled ? "careerStack" : "homeStack"
