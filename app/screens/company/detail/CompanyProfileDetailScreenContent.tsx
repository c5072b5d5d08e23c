/*
 * Puts together the page of a company with a full profile: the profile itself and, after a scan,
 * the dialog that handles the code. Both sit beneath the providers for recording, the connect
 * dialog and the company, which the dialog and the header actions read instead of taking a company
 * as a prop.
 */
import { type RefObject, useRef } from "react"
import type { View } from "react-native"
import { observer } from "mobx-react-lite"
import { ConnectDialogProvider } from "@/components/ComponentsIndex"
import type { FullCompany } from "@/models/company/CompanyModel"
import { CompanyDetailScreenProvider, CompanyProfileDetail, CoverImageScroller } from "@/modules/ModulesIndex"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { useDetailRecord } from "@/utils/records/useDetailRecord"
import { CompanyProfileDetailScreenActions } from "./CompanyProfileDetailScreenActions"
import { CompanyQrConnectDialog } from "./CompanyQrConnectDialog"

/**
 * A component of its own so that its hooks run beneath the providers below; called in the
 * component that draws those providers, they would not see them.
 */
const Profile = observer(({ company }: { company: FullCompany }) => {
  const titleRef = useRef<View>(null)
  useDetailRecord(company.viewRecordData)
  return (
    <CoverImageScroller
      coverImg={company.profile.coverImage.get("xl")}
      avatarProps={{ source: company.logo.get("lg") }}
      title={company.name}
      titleRef={titleRef}
      ActionsComponent={CompanyProfileDetailScreenActions}
      extendsToBottomEdge
    >
      <CompanyProfileDetail company={company} titleRef={titleRef} />
    </CoverImageScroller>
  )
})

type CompanyProfileDetailScreenContentProps = {
  company: FullCompany
  companyQrKey?: string
  /**
   * The set belongs to CompanyDetailScreen and the dialog adds to it. As a ref it outlives this
   * content, and adding a code redraws nothing.
   */
  answeredQrKeys: RefObject<Set<string>>
}

export const CompanyProfileDetailScreenContent = ({
  company,
  companyQrKey,
  answeredQrKeys,
}: CompanyProfileDetailScreenContentProps) => (
  <RecordContextProvider context={["comp", "detl", "scrn"]}>
    <ConnectDialogProvider company={company}>
      <CompanyDetailScreenProvider value={company}>
        <Profile company={company} />
        {companyQrKey && (
          <CompanyQrConnectDialog companyQrKey={companyQrKey} answeredQrKeys={answeredQrKeys} />
        )}
      </CompanyDetailScreenProvider>
    </ConnectDialogProvider>
  </RecordContextProvider>
)
