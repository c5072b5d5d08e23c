import { type RefObject, useCallback, useEffect, useState } from "react"
import { useFocusEffect } from "@react-navigation/native"
import { observer } from "mobx-react-lite"
import { CONNECT_DIALOG_RECORD_CTX, ConnectDialog } from "@/components/ComponentsIndex"
import { ConnectionToaster } from "@/components/company/connect/ConnectionToaster"
import { useStores } from "@/models/root-store/RootStoreIndex"
import { useScreenCompany } from "@/modules/ModulesIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"
import { useEvent } from "@/utils/useEvent"

const DELAY = 500

type Answer = { companyQrKey: string; wasConnected: boolean; isAutomatic: boolean }

type CompanyQrConnectDialogProps = {
  companyQrKey: string
  /** The codes that have had their answer on this screen: no student is connected twice by one scan. */
  answeredQrKeys: RefObject<Set<string>>
}

/** Makes the student who has scanned a company's code a follower, and connects them or asks whether to. */
export const CompanyQrConnectDialog = observer(
  ({ companyQrKey, answeredQrKeys }: CompanyQrConnectDialogProps) => {
    const company = useScreenCompany()
    const { account } = useStores().accountService
    const context = useRecordContext(CONNECT_DIALOG_RECORD_CTX)
    const [answer, setAnswer] = useState<Answer>()

    const decide = useEvent(() => {
      answeredQrKeys.current.add(companyQrKey)
      // Whoever is connecting already has agreed, and the company is to hear of its code.
      const isConnecting = company.connectStatus === "pending"
      const wasConnected = company.isConnected && !isConnecting
      const isAutomatic = isConnecting || (!wasConnected && Boolean(account?.enableAutoConfirmConnectCompany))
      setAnswer({ companyQrKey, wasConnected, isAutomatic })
    })
    useFocusEffect(
      useCallback(() => {
        if (answeredQrKeys.current.has(companyQrKey)) return
        const timer = setTimeout(decide, DELAY)
        return () => clearTimeout(timer)
      }, [answeredQrKeys, companyQrKey, decide]),
    )

    const act = useEvent(({ isAutomatic }: Answer) => {
      const scan = { element: "qr", target: "comp_qr", entities: { companyQrKey }, context } as const
      if (isAutomatic) void company.connect({ element: "qr", context }, companyQrKey)
      else void company.record({ ...scan, action: "tgln_c" })
      if (!company.following) void company.toggleFollowing(scan)
    })
    // Once the dialog shows: it tells whether the student has followed the company before.
    useEffect(() => {
      if (answer) act(answer)
    }, [answer, act])

    if (answer?.companyQrKey !== companyQrKey || answer.isAutomatic) return null
    const close = () => setAnswer(undefined)
    return answer.wasConnected ? (
      <ConnectionToaster
        tx="career.company-profile.connect-dialog.connect-feedback.already-connected"
        companyName={company.name}
        onDismiss={close}
      />
    ) : (
      <ConnectDialog company={company} companyQrKey={companyQrKey} onDismiss={close} />
    )
  },
)
