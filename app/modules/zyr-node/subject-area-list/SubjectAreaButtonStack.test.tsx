import { yupResolver } from "@hookform/resolvers/yup"
import { fireEvent, screen, waitFor } from "@testing-library/react-native"
import { FormProvider, useForm } from "react-hook-form"
import { object } from "yup"
import { checkboxGroupSchema } from "@/components/checkbox/checkboxGroupSchema"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { showTestScreen } from "@/utils/navigation/showTestScreen"
import { SubjectAreaButtonStack } from "./SubjectAreaButtonStack"

test("saves a valid choice only, and says what is wrong with another", async () => {
  const update = jest.fn()
  jest.spyOn(console, "error").mockImplementation() // the test's only screen has nowhere to go back to
  const store = { accountService: { account: { studentAppWorkspace: { update } } } } as object as RootStore
  const held = {} as { tick: () => void }
  showTestScreen(() => {
    const form = useForm({
      defaultValues: { subjectAreas: { law: false } },
      resolver: yupResolver(object({ subjectAreas: checkboxGroupSchema(["law"]) })) as never,
    })
    held.tick = () => form.setValue("subjectAreas.law", true)
    return (
      <ThemeWrapper>
        <RootStoreProvider value={store}>
          <FormProvider {...form}>
            <SubjectAreaButtonStack />
          </FormProvider>
        </RootStoreProvider>
      </ThemeWrapper>
    )
  })

  fireEvent.press(screen.getByRole("button", { name: "Save" }))
  await screen.findByText("At least one required")
  expect(update).not.toHaveBeenCalled()

  held.tick()
  fireEvent.press(screen.getByRole("button", { name: "Save" }))
  await waitFor(() => expect(update).toHaveBeenCalledWith({ subjectAreas: { law: true } }))
})
