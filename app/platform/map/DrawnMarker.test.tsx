import { render, screen } from "@testing-library/react-native"
import { Image } from "react-native"

import { map } from "./map"

test("an iPhone's marker holds its picture as a view, for the map loads none", () => {
  render(<map.Marker coordinate={{ latitude: 59, longitude: 18 }} image={{ uri: "delete.png" }} />)
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri: "delete.png" })
})
