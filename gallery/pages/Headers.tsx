/*
 * Stacks the header components on one scrolling page, each in a few forms: plain, modal, with an
 * action that is ready, loading or disabled, and with a search field. The handlers do nothing, so
 * the page is about appearance. Small components at the top supply the actions and the search
 * field.
 */
import {
  Box,
  CoverImageHeaderActions,
  DetailHeader,
  Header,
  HeaderBar,
  Screen,
  SearchField,
  SearchHeader,
  Text,
} from "@/components/ComponentsIndex"
import { NotificationsButton } from "@/components/notifications-button/NotificationsButton"

const press = () => {}

/**
 * HeaderBar takes the component and not an element, hence this wrapper around the props of the
 * actions.
 */
const SendAction = () => (
  <CoverImageHeaderActions actions={{ items: [{ icon: "paper-airplane", text: "Send", onPress: press }] }} />
)

/**
 * Has no items, so what appears in the header comes from the loading flag alone.
 */
const LoadingActions = () => <CoverImageHeaderActions loading actions={{ items: [] }} />

/**
 * The flexible box lets the field take the width that is left beside the other parts of a header
 * row. Each use mounts a SearchField of its own, so text typed in one doesn't appear in the
 * others.
 */
const Search = () => (
  <Box flex={1}>
    <SearchField />
  </Box>
)

/**
 * A rightItem can be a description with an icon and handler or a ready element, and both forms are
 * used here.
 */
export const Headers = () => (
  <Screen preset="scroll">
    <Box gap="contentMarginSm">
      <DetailHeader headerTx="accessibility.settings" />
      <DetailHeader modal headerText="Modal" />
      <DetailHeader
        headerText="Memberships at the Faculty of Engineering"
        rightItem={{ icon: "funnel", onPress: press }}
      />
      <DetailHeader headerText="Saving" rightItem={{ icon: "bookmark", onPress: press, loading: true }} />
      <DetailHeader
        headerText="With a chin"
        hasChin
        rightItem={{ icon: "share", onPress: press, disabled: true }}
      />
      <DetailHeader headerText="With a bell" rightItem={<NotificationsButton />} />
      <Header headerText="Calendar" />
      <Header headerText="A title that is far too long for one line" />
      <SearchHeader>
        <Search />
      </SearchHeader>
      <SearchHeader withBack onCancel={press}>
        <Search />
      </SearchHeader>
      <SearchHeader withBack modal>
        <Search />
      </SearchHeader>
      <HeaderBar backgroundColor="backgroundDark" ActionsComponent={SendAction}>
        <Text text="New post" variant="bodyLgBoldTemp" color="textLight" numberOfLines={1} />
      </HeaderBar>
      <HeaderBar modal backgroundColor="backgroundDark" ActionsComponent={LoadingActions} />
    </Box>
  </Screen>
)
