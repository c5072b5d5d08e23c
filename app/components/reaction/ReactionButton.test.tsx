/*
 * Renders two reaction buttons over real models with a faked environment, drives them with
 * gestures, and checks the selected reactions and the number of open menus. Both buttons share one
 * reaction state, through which opening the second menu closes the first. `show` builds a fresh
 * set for each test.
 */
import { act, fireEvent, render, screen, userEvent } from "@testing-library/react-native"
import { types } from "mobx-state-tree"
import { ThemeWrapper } from "@/components/ThemeWrapper"
import { fakeEnvironment } from "@/models/helpers/fakeEnvironment"
import { ReactionsModel } from "@/models/reaction/ReactionsModel"
import { ReactionStateModel } from "@/models/reaction/ReactionStateModel"
import { type RootStore, RootStoreProvider } from "@/models/root-store/RootStoreIndex"
import { NO_REACTIONS, reactionsMapper } from "@/services/api/reaction/reactionsMapper"
import { logger } from "@/utils/logger/LoggerIndex"
import { ReactionButton } from "./ReactionButton"
import { ReactionStateProvider } from "./ReactionStateContext"

/**
 * Just the path that `ReactionButton` reads. Without an account, presses would neither add nor
 * remove a reaction.
 */
const store = { accountService: { account: { basicActorDto: { type: "user", key: "ada" } } } }

/** A screen with the buttons of two posts. */
const show = () => {
  jest.spyOn(logger, "record").mockResolvedValue()
  // The answer carries no reaction, so the selections that the tests expect come from the model
  // itself.
  const takes = () => ({})
  const { environment } = fakeEnvironment({
    "put v5/reactions/create": takes,
    "put v5/reactions/delete": takes,
  })
  const create = (key: string) => reactionsMapper({ type: "post", key })(NO_REACTIONS)
  // The environment goes to the root of the tree, the array, from where both models can reach it.
  const posts = types.array(ReactionsModel).create([create("first"), create("second")], environment)
  const state = ReactionStateModel.create()
  render(
    <RootStoreProvider value={store as unknown as RootStore}>
      <ReactionStateProvider value={state}>
        {posts.map((reactions) => (
          <ReactionButton key={reactions.target.key} reactions={reactions} />
        ))}
      </ReactionStateProvider>
    </RootStoreProvider>,
    { wrapper: ThemeWrapper },
  )
  // Looked up anew for each gesture. The index matches the post even while a menu is open, because
  // the menu's entries have the role `radio`.
  const button = (index: number) => screen.getAllByRole("button")[index]!
  return {
    state,
    selected: () => posts.map(({ selectedReaction }) => selectedReaction),
    tap: (index: number) => userEvent.press(button(index)),
    hold: (index: number) => userEvent.longPress(button(index), { duration: 300 }),
    /** What screen readers offer instead of holding it. */
    choose: (index: number) =>
      fireEvent(button(index), "accessibilityAction", { nativeEvent: { actionName: "longpress" } }),
    pick: (name: string) => userEvent.press(screen.getByRole("radio", { name })),
    // An open menu holds one radio for each of the four reaction types, so a fifth type would
    // change the divisor.
    menus: () => screen.queryAllByRole("radio").length / 4,
  }
}

test("a tap adds a thumbs up, and takes back whatever the user has reacted with", async () => {
  const { tap, hold, pick, selected } = show()
  await tap(0)
  expect(selected()).toEqual(["thumbs_up", null])
  await hold(0)
  await pick("Fire")
  expect(selected()).toEqual(["fire", null])
  await tap(0)
  expect(selected()).toEqual([null, null])
})

test("a screen has one menu open at most, which a tap on its button, a choice or scrolling closes", async () => {
  const { tap, hold, choose, pick, menus, selected, state } = show()
  await hold(0)
  await hold(1)
  expect(menus()).toBe(1)
  // This button's own menu is open, so the tap only closes it and neither post gains a reaction.
  await tap(1)
  expect([menus(), ...selected()]).toEqual([0, null, null])

  await hold(1)
  await pick("Red heart")
  expect([menus(), ...selected()]).toEqual([0, null, "red_heart"])

  choose(0)
  expect(menus()).toBe(1)
  // Takes the place of a scrolling list. `act` flushes the rerender before the menus are counted.
  act(() => state.scrollHandler())
  expect(menus()).toBe(0)
})
