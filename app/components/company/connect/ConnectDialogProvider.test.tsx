/*
 * Plays the whole connect and disconnect flow on real stores and components, with the server's
 * answers faked. The open helper loads an account and a company, then shows a connect button
 * inside its dialog provider, with a modal host to hold the dialogs. The tests press what a
 * student would and check the dialogs, messages, model state and records.
 */
import { act, screen, userEvent, waitFor } from "@testing-library/react-native"
import { observer } from "mobx-react-lite"
import { SafeAreaProvider } from "react-native-safe-area-context"
import { ModalHost } from "@/components/modal/ModalHost"
import { ModalProvider } from "@/components/overlays/ModalProvider"
import { Screen } from "@/components/screen/Screen"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { type Company, isCompanyWithProfile } from "@/models/company/CompanyModel"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { initialState } from "@/models/root-store/initialState"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { RootStoreModel } from "@/models/root-store/RootStoreModel"
import { studentDto } from "@/services/api/account/accountDto.fixture"
import { companyDto } from "@/services/api/company/companyDto.fixture"
import { partialCompanyMapper } from "@/services/api/company/companyMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { CompanyCard } from "../CompanyCard"
import { ConnectButton } from "./ConnectButton"
import { ConnectDialogProvider } from "./ConnectDialogProvider"
import { useConnectPress } from "./useConnectPress"

/**
 * Given up front, because no native layout supplies these measures in a test.
 */
const metrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
}

/**
 * Observes the company, so the button's label follows each change of connection.
 */
const Control = observer(({ company }: { company: Company }) => (
  <ConnectButton connected={company.isConnected} onPress={useConnectPress(company, "btn_cnct")} />
))

/**
 * The status answers both connecting and disconnecting. With isInSheet the company is also
 * selected, and its card is shown beside the control.
 */
const open = async (status = 200, isInSheet = false) => {
  const { environment, responders } = fakeEnvironment({
    "get /v4/account": () => ({ data: studentDto }),
    "patch /v5/account": () => ({ data: { profilePicture: null } }),
    "put /v4/companies/connect": () => ({ status }),
    "put /v4/companies/disconnect": () => ({ status }),
  })
  const rootStore: RootStore = RootStoreModel.create(initialState, environment)
  // The account must be loaded before the helper returns it as non-null.
  await rootStore.accountService.getAccount()
  rootStore.companyStore.addCompanies([partialCompanyMapper()(companyDto("Bank"), 0)], "test")
  const company = rootStore.companyStore.companyByKey("Bank")!
  if (isInSheet) rootStore.companyStore.setSelectedCompany(company)

  showTestScreen(() => (
    <SafeAreaProvider initialMetrics={metrics}>
      <ThemeWrapper>
        <RootStoreProvider value={rootStore}>
          <ModalProvider>
            <Screen>
              {isInSheet && isCompanyWithProfile(company) && <CompanyCard company={company} />}
              <ConnectDialogProvider company={company}>
                <Control company={company} />
              </ConnectDialogProvider>
            </Screen>
            <ModalHost name="dialog" />
          </ModalProvider>
        </RootStoreProvider>
      </ThemeWrapper>
    </SafeAreaProvider>
  ))
  // Responders are returned so that a test can change the server's answer midway.
  return { account: rootStore.accountService.account!, company, responders }
}

/**
 * The dialog and the button beneath can share the name "Connect". The modal host is rendered after
 * the screen, so the last match is the one in the dialog.
 */
const press = (name: string) => userEvent.press(screen.getAllByRole("button", { name }).at(-1)!)
const tick = () => userEvent.press(screen.getByRole("checkbox", { name: "Don't ask me again" }))
const question = () => screen.queryByText(/^Do you want to/)
/** The button takes no press that comes too soon to be meant for it. */
const disconnect = () =>
  waitFor(
    async () => {
      // An ignored press leaves the question open, the expectation throws, and waitFor presses
      // again.
      await press("Disconnect")
      expect(question()).toBeNull()
    },
    { timeout: 30_000 },
  )

test("asks before connecting until the student has connected with the box ticked", async () => {
  const { account, company } = await open()
  await press("Connect")
  await tick()
  await press("Close")
  // Ticking the box changes nothing on the account as long as the dialog is closed without
  // connecting.
  expect([question(), company.isConnected, account.enableAutoConfirmConnectCompany]).toEqual([
    null,
    false,
    false,
  ])

  await press("Connect")
  // The tick from the closed dialog is forgotten, since each opening mounts new state.
  screen.getByRole("checkbox", { checked: false })
  await tick()
  await press("Connect")
  expect([question(), company.isConnected, account.enableAutoConfirmConnectCompany]).toEqual([
    null,
    true,
    true,
  ])
  await screen.findByText("You're now connected with Bank")

  await press("Connected")
  await disconnect()
  await screen.findByText("You disconnected from Bank")
  // The newer message has taken the place of the older one.
  expect(screen.queryByText("You're now connected with Bank")).toBeNull()

  // With the setting saved, one press connects and no question appears.
  await press("Connect")
  expect([question(), company.isConnected]).toEqual([null, true])
})

// Both the card and the control have a dialog provider for the same company, so without the card's
// isCovered flag the message could appear twice.
test("tells only once of a company whose card lies beneath its sheet", async () => {
  const { company } = await open(200, true)
  // The follow button belongs to the card, so finding it proves that the card is really on screen.
  screen.getByRole("button", { name: "Follow" })
  await act(() => company.connect({}))
  expect(screen.getAllByText("You're now connected with Bank")).toHaveLength(1)
})

test("says so when the server refuses to connect or to disconnect", async () => {
  const { company, responders } = await open(400)
  const failure = "Something went wrong. Try again."
  await press("Connect")
  // The first press opens the question and this one answers it.
  await press("Connect")
  await screen.findByText(failure)
  screen.getByRole("button", { name: "Connect" })

  // From here connecting succeeds, while disconnecting is still refused with 400.
  responders["put /v4/companies/connect"] = () => ({})
  await act(() => company.connect({}))
  // A later success clears the failure message.
  expect(screen.queryByText(failure)).toBeNull()
  await act(() => company.disconnect({}))
  await screen.findByText(failure)
  // The refused disconnect must not be announced as done.
  expect(screen.queryByText(/connected with Bank|disconnected from Bank/)).toBeNull()
})

test("records each step with the place where it happened", async () => {
  const record = jest.spyOn(logger, "record").mockResolvedValue()
  // Taking the calls out with splice means that each check sees just the steps since the one
  // before.
  const steps = () =>
    record.mock.calls.splice(0).map(([{ action, element, context }]) => `${action} ${element} ${context}`)
  const { company } = await open()
  // Drops whatever was recorded while the screen was set up.
  record.mockClear()

  await press("Connect")
  await press("Close")
  // The control stands outside any record context, hence null; the close record carries the
  // dialog's own.
  expect(steps()).toEqual(["tgln_c btn_cnct null", "view dilg null", "cls dilg cnct_dilg"])

  await act(() => company.connect({}))
  // Connecting directly on the model is mere preparation, so its records are dropped.
  record.mockClear()
  await press("Connected")
  await press("Stay connected")
  // Staying connected is recorded as a close by a button, unlike closing the connect dialog, which
  // names the dialog itself.
  expect(steps()).toEqual(["tglf_c btn_cnct null", "view dilg null", "cls btn dscnct_dilg"])
})
