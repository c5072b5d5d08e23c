/*
 * Ties the sheet's title bar to its movement: `useHeaderStyles` turns the progress of pan and
 * scroll into styles for bar and title. As shared values, both can change without a React render.
 */
import { observer } from "mobx-react-lite"
import type { SharedValue } from "react-native-reanimated"
import type { Job } from "@/models/job/JobModel"
import { SheetTitleBar } from "../../map-sheet/SheetTitleBar"
import { useHeaderStyles } from "./useHeaderStyles"

type HeaderProps = { job: Job; panProgress: SharedValue<number>; scrollProgress: SharedValue<number> }

/** The job's title, once the cover has scrolled away. */
export const Header = observer(({ job, panProgress, scrollProgress }: HeaderProps) => {
  const { bar, title } = useHeaderStyles(panProgress, scrollProgress)
  return <SheetTitleBar logo={job.companyLogo} title={job.title} barStyle={bar} titleStyle={title} />
})
