/*
 * Draws modals and two hosts under one provider and compares the texts that arrive in each host.
 * Rerendering the same tree with other props takes a modal through its life: shown, changed, moved
 * to another host and removed.
 */
import { useContext } from "react"
import { render, screen, within } from "@testing-library/react-native"
import { Text, View } from "react-native"
import { RecordContext } from "@/utils/records/RecordContext"
import { RecordContextProvider } from "@/utils/records/RecordContextProvider"
import { ModalProvider } from "../overlays/ModalProvider"
import { Modal } from "./Modal"
import { ModalHost } from "./ModalHost"

/**
 * Each host sits in a view with its own test ID, so a text can be traced to the host that drew it.
 */
const Hosts = () => (
  <>
    {["screen", "root"].map((name) => (
      <View key={name} testID={name}>
        <ModalHost name={name} />
      </View>
    ))}
  </>
)
const RecordedContext = () => <Text>{useContext(RecordContext)}</Text>
/**
 * The pattern matches any text that isn't empty, and queryAllByText returns an empty list for an
 * empty host where getAllByText would throw.
 */
const textsOf = (host: string) =>
  within(screen.getByTestId(host))
    .queryAllByText(/./)
    .map((text) => text.props.children)

test("draws into the named host, in place and up to date, until it goes", () => {
  const draw = (first: string | undefined, hostName?: string) => (
    <ModalProvider>
      {first && <Modal hostName={hostName}>{<Text>{first}</Text>}</Modal>}
      <Modal>
        <Text>second</Text>
      </Modal>
      <Hosts />
    </ModalProvider>
  )
  const { rerender } = render(draw("first"))
  rerender(draw("changed"))
  // The changed modal keeps its ID, so its layer is replaced in place and stays before the second.
  expect(textsOf("root")).toEqual(["changed", "second"])
  rerender(draw("moved", "screen"))
  // A new host name removes the layer from the old host, so the text must not show in both.
  expect([textsOf("screen"), textsOf("root")]).toEqual([["moved"], ["second"]])
  rerender(draw(undefined))
  expect([textsOf("screen"), textsOf("root")]).toEqual([[], ["second"]])
})

// The modal has the record context around it but the hosts don't, so the text can only come
// through the bridge.
test("takes its record context along", () => {
  render(
    <ModalProvider>
      <RecordContextProvider context={["cal", "tb"]}>
        <Modal>
          <RecordedContext />
        </Modal>
      </RecordContextProvider>
      <Hosts />
    </ModalProvider>,
  )
  expect(textsOf("root")).toEqual(["cal_tb"])
})
