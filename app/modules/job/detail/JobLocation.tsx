import { observer } from "mobx-react-lite"
import { ListItem } from "@/components/ComponentsIndex"
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import type { Job } from "@/models/job/JobModel"
import { getMapsURL } from "@/utils/getMapsURL"
import { useRecordContext } from "@/utils/records/useRecordContext"

type JobLocationProps = { job: Job; location: OfficeLocation }

/** An office, which opens in a maps app. */
export const JobLocation = observer(({ job, location }: JobLocationProps) => {
  const context = useRecordContext()
  const { key, label, address, coordinates, loggerMeta } = location
  const record = () =>
    void job.record({
      ...{ element: "txt_lnk", action: "opn", target: "job_lctn", context },
      entities: { officeLocationKey: key },
      metadata: loggerMeta,
    })
  return (
    <ListItem
      icon="map-pin"
      title={label || address}
      titleUrl={getMapsURL(coordinates)}
      subtitle={label ? address : undefined}
      onRedirectSuccess={record}
    />
  )
})
