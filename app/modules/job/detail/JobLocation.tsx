/*
 * Shows one place of a job and records on the job when it is opened. The context of the record
 * comes from the surroundings, in `JobDetail` from the group of places.
 */
import type { OfficeLocation } from "@/models/company/OfficeLocationModel"
import type { Job } from "@/models/job/JobModel"
import { LocationListItem } from "@/modules/location-map/LocationListItem"
import { useRecordContext } from "@/utils/records/useRecordContext"

type JobLocationProps = { job: Job; location: OfficeLocation }

export const JobLocation = ({ job, location }: JobLocationProps) => {
  const context = useRecordContext()
  const record = () =>
    void job.record({
      ...{ element: "txt_lnk", action: "opn", target: "job_lctn", context },
      entities: { officeLocationKey: location.key },
      metadata: location.loggerMeta,
    })
  return <LocationListItem location={location} onOpened={record} />
}
