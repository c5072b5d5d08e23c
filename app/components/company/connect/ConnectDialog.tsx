/*
 * Puts the connect question to the student and acts on the answer. Connecting passes the request
 * to the company and, if the box is ticked, saves that no question is needed next time; dismissing
 * records the close. Either way the owner is told through onDismiss, and it decides whether the
 * dialog stays mounted.
 */
import { useState } from "react"
import { observer } from "mobx-react-lite"
import { Avatar } from "@/components/avatar/Avatar"
import { Box } from "@/components/box/Box"
import { Button } from "@/components/button/Button"
import { LabeledCheckbox } from "@/components/checkbox/LabeledCheckbox"
import { useRefusalDialog } from "@/components/dialog/useRefusalDialog"
import { Text } from "@/components/text/Text"
import type { Company } from "@/models/company/CompanyModel"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useViewRecord } from "@/utils/records/useViewRecord"
import { CONNECT_DIALOG_RECORD_CTX } from "./connectDialogContexts"
import { ConnectionDialog } from "./ConnectionDialog"
import { SharedDataLink } from "./SharedDataLink"

/**
 * Start of the translation keys for the header.
 */
const texts = "career.company-profile.connect-dialog"

/**
 * Shown after a scan; the wording depends on whether the student already followed the company.
 */
const QrHeader = ({ company, wasFollowing }: { company: Company; wasFollowing: boolean }) => (
  <Box alignItems="center" gap="relatedContentMargin">
    <Avatar source={company.logo.get("sm")} recyclingKey={company.key} />
    <Text
      tx={`${texts}.${wasFollowing ? "old" : "new"}-follower-info`}
      txOptions={{ companyName: company.name }}
      variant="bodyMd"
      color="textSecondary"
      textAlign="center"
    />
  </Box>
)

type Props = {
  company: Company
  /** The code of the company's that the student has scanned. */
  companyQrKey?: string
  /**
   * Called after connecting as well as after closing.
   */
  onDismiss: () => void
}

/** Asks whether to share the student's profile with a company. */
export const ConnectDialog = observer(({ company, companyQrKey, onDismiss }: Props) => {
  const { accountService } = useStores()
  const followSaving = useRefusalDialog()
  const [isRemembered, setIsRemembered] = useState(false)
  // Taken once at mount, so the header keeps its wording if the company becomes followed while the
  // dialog is open.
  const [wasFollowing] = useState(company.following)
  const context = useRecordContext(CONNECT_DIALOG_RECORD_CTX)

  const { entities, metadata, target } = company.viewRecordData
  // Shared by the view and close records, so that both name the same dialog and target. A scanned
  // code changes the target to "comp_qr" and is added to the entities.
  const subject = {
    element: "dilg",
    target: companyQrKey ? "comp_qr" : target,
    entities: { ...entities, companyQrKey },
  }
  useViewRecord({ ...subject, metadata })

  const dismiss = () => {
    // The dialog closes first; the record isn't waited for.
    onDismiss()
    void company.record({ ...subject, action: "cls", context })
  }
  // Leaves through onDismiss and not through dismiss, because a connection must not be recorded as
  // a close.
  const connect = () => {
    void company.connect({ element: "btn", context }, companyQrKey)
    // Saved on connecting alone: a student who ticks the box and then closes the dialog is asked
    // again.
    if (isRemembered) void followSaving(accountService.setAutoConfirmConnect(true))
    onDismiss()
  }

  return (
    <ConnectionDialog
      question="connect"
      companyName={company.name}
      header={companyQrKey && <QrHeader company={company} wasFollowing={wasFollowing} />}
      onDismiss={dismiss}
    >
      <SharedDataLink textAlign="center" />
      <Button tx="career.company-profile.action.connect" onPress={connect} />
      <LabeledCheckbox
        label="Don't ask me again"
        value={isRemembered}
        onValueChange={setIsRemembered}
        alignSelf="center"
      />
    </ConnectionDialog>
  )
})
