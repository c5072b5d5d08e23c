/*
 * Shows three sample jobs as list cards, in the feed module and as feed cards. The jobs are
 * created once, so the same objects are shared by all three forms.
 */
import { JobCard, JobFeedCard, Screen } from "@/components/ComponentsIndex"
import { JobFeedModule } from "@/modules/ModulesIndex"
import { sampleJob } from "../samples/jobs"

/**
 * Long enough to wrap or be cut in a card.
 */
const LONG_TITLE =
  "Trainee in route planning for four hundred cargo bikes, three ferries and a very punctual ship"

/**
 * They differ in their number of places: one, three and none.
 */
const jobs = [
  sampleJob("Student advisor", ["Storgatan 3, Fyrisvalla"], { saved: true }),
  sampleJob(LONG_TITLE, ["Kajen 71, Øresund", "Torget 18, Saimaa", "Parkvägen 7, Fjellheim"], {
    employmentType: "apprenticeship",
    showWorkModelBadge: true,
    companyName: "The Association of Independent Northern Shipping Companies",
  }),
  sampleJob("Reporter", [], { employmentType: "summer_job", showWorkModelBadge: true }),
]

/**
 * The same keys occur in both mapped lists without a clash, because React compares keys within
 * each array separately.
 */
export const Jobs = () => (
  <Screen preset="scroll">
    {jobs.map((job, index) => (
      <JobCard key={job.key} job={job} isNew={index === 1} removeSeparator={index === 0} />
    ))}
    <JobCard job={jobs[0]!} hideCompanyName />
    <JobFeedModule jobs={jobs} />
    {jobs.map((job) => (
      <JobFeedCard key={job.key} job={job} />
    ))}
  </Screen>
)
