/*
 * Shows what a company says about itself, cut to three lines until it is expanded, below its video
 * if there is one. Expanding the text is recorded on the company.
 */
import { observer } from "mobx-react-lite"
import { Body, DetailGroup } from "@/components/ComponentsIndex"
import type { FullCompany } from "@/models/company/CompanyModel"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { CompanyVideo } from "./CompanyVideo"

export const CompanyAbout = observer(({ company }: { company: FullCompany }) => {
  const context = useRecordContext()
  const { about, videoUrl } = company.profile.details
  // With a video the heading is left out and the video opens the group instead.
  return (
    <DetailGroup
      titleTx={videoUrl ? undefined : "section-title.profile-about"}
      paddingTop="containerPaddingSm"
      gap="relatedContentMarginLg"
    >
      {videoUrl && <CompanyVideo company={company} videoUrl={videoUrl} />}
      <Body
        text={about}
        numberOfLines={3}
        onExpand={() =>
          void company.record({ action: "tgln", element: "txt_exp", target: "comp_abt", context })
        }
      />
    </DetailGroup>
  )
})
