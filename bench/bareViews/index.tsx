/*
 * Shows one page, chosen by the query of the address: bare library views, or the app's own `List`
 * to compare them with. The lists share the same 10,000 rows, made once at load. The channel is
 * imported first, so it is installed before the app's modules below are run.
 */
import "./channel"

import { FlashList } from "@shopify/flash-list"
import { registerRootComponent } from "expo"
import { Image, Text, View } from "react-native"
import { SafeAreaProvider } from "react-native-safe-area-context"
import { List } from "@/components/list/List"
import { ListItem } from "@/components/list-item/ListItem"
import { map } from "@/platform/map/map"
import { DEFAULT_REGION } from "@/theme/mapDefaults"
import { flexStyles, theme, ThemeProvider } from "@/theme/ThemeIndex"

const rows = Array.from({ length: 10_000 }, (_, index) => ({
  key: String(index),
  name: `Student ${index + 1}`,
}))

type Row = { item: (typeof rows)[number] }

/**
 * The cheapest row there is, a single text. It carries the same `testID` as the other rows, so one
 * lookup finds rows on every list page.
 */
const drawPlainRow = ({ item }: Row) => <Text testID="row">{item.name}</Text>

/** What a feed shows at the least: who it is about, what they say, and for the home feed a picture. */
const PlainCard = ({ name, hasPicture = false }: { name: string; hasPicture?: boolean }) => (
  <View testID="row" style={{ padding: 16, gap: 16 }}>
    <View style={{ flexDirection: "row", gap: 8 }}>
      <Image source={{ uri: `/pictures/logo/${name}/thumbnail64.svg` }} style={{ width: 44, height: 44 }} />
      <View>
        <Text>{name}</Text>
        <Text>Mechanical engineering</Text>
      </View>
    </View>
    <Text>Wind, water and a little stubbornness.</Text>
    {hasPicture ? (
      <Image source={{ uri: `/pictures/landscape/${name}/thumbnail1024.svg` }} style={{ height: 224 }} />
    ) : (
      <View style={{ flexDirection: "row", gap: 8 }}>
        <Text>Full-time</Text>
        <Text>Thesis</Text>
        <Text>Summer job</Text>
      </View>
    )}
  </View>
)

/**
 * Defined outside any component, so the list gets the same function at each render.
 */
const drawRow = ({ item }: Row) => (
  <ListItem
    testID="row"
    icon="user-circle"
    title={item.name}
    subtitle="Mechanical engineering"
    padding="listItemPadding"
  />
)

/** By the query of the page's address. */
const pages: Record<string, () => React.ReactNode> = {
  "?bareList": () => <FlashList data={rows} renderItem={drawPlainRow} />,
  "?bareHomeFeed": () => (
    <FlashList data={rows} renderItem={({ item }) => <PlainCard name={item.name} hasPicture />} />
  ),
  "?bareCareerFeed": () => (
    <FlashList data={rows} renderItem={({ item }) => <PlainCard name={item.name} />} />
  ),
  "?bareMap": () => <map.MapSurface style={flexStyles.flex} initialRegion={DEFAULT_REGION} />,
  "?list": () => <List data={rows} renderItem={drawRow} />,
}

/**
 * The whole query has to equal a key: `?list` finds its page, `?list&a=1` finds none. It is read
 * once at load, so changing pages takes a reload.
 */
const Page = pages[window.location.search]!

// The providers surround the bare pages too, so their cost is the same on both sides of a
// comparison.
registerRootComponent(() => (
  <SafeAreaProvider>
    <ThemeProvider theme={theme}>
      <Page />
    </ThemeProvider>
  </SafeAreaProvider>
))
