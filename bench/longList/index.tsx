/*
 * Fills a page with one list of 10,000 rows, drawn either by the app's own list and rows or by a
 * bare `FlashList` with plain text. The query decides which. Both get the same data and sit in the
 * same providers, so that only the lists differ.
 */
import "./channel"

import { ThemeProvider } from "@shopify/restyle"
import { FlashList } from "@shopify/flash-list"
import { registerRootComponent } from "expo"
import { Text } from "react-native"
import { SafeAreaProvider } from "react-native-safe-area-context"
import { List } from "@/components/list/List"
import { ListItem } from "@/components/list-item/ListItem"
import { theme } from "@/theme/ThemeIndex"

const rows = Array.from({ length: 10_000 }, (_, index) => ({
  key: String(index),
  name: `Student ${index + 1}`,
}))

type Row = { item: (typeof rows)[number] }

const drawPlainRow = ({ item }: Row) => <Text testID="row">{item.name}</Text>

const drawRow = ({ item }: Row) => (
  <ListItem
    testID="row"
    icon="user-circle"
    title={item.name}
    subtitle="Mechanical engineering"
    padding="listItemPadding"
  />
)

/**
 * Made once, outside `Page`: a component created while rendering would be a new type each time,
 * and React would mount the list afresh.
 */
const lists = {
  bare: () => <FlashList data={rows} renderItem={drawPlainRow} />,
  app: () => <List data={rows} renderItem={drawRow} />,
}

const Page = () => {
  // Only exactly `?bare` gives the plain list; any other query, or none, gives the app's.
  const DrawnList = window.location.search === "?bare" ? lists.bare : lists.app
  return (
    <SafeAreaProvider>
      <ThemeProvider theme={theme}>
        <DrawnList />
      </ThemeProvider>
    </SafeAreaProvider>
  )
}

registerRootComponent(Page)
