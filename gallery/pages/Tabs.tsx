/*
 * Drives the tab bar without a navigator, using a hand-made state and navigation object. A press
 * on a tab comes back through navigate, which sets the index that both the bar and the title read.
 */
import { useState } from "react"
import { StyleSheet } from "react-native"
import type { TabNavigationState, ParamListBase } from "@react-navigation/native"
import { Box, ModalHost, TabBar, Text } from "@/components/ComponentsIndex"
import { Page } from "./Page"

const names = ["calendarStack", "membershipStack", "homeStack", "careerStack", "notificationStack"]
const routes = names.map((name) => ({ key: name, name }))

export const Tabs = () => {
  // Counting from 0, index 2 starts the page on homeStack.
  const [index, setIndex] = useState(2)
  const state = { index, routes } as TabNavigationState<ParamListBase>
  const navigation = {
    // Tells the bar that no listener has prevented the press, so it may go on to navigate.
    emit: () => ({ defaultPrevented: false }),
    navigate: (name: string) => setIndex(names.indexOf(name)),
  }
  return (
    <>
      <Page>
        <Text text={names[index]} variant="titleLg" />
      </Page>
      <Box justifyContent="flex-end" pointerEvents="box-none" style={StyleSheet.absoluteFill}>
        <TabBar state={state} navigation={navigation} />
      </Box>
      <ModalHost name="tabbarTooltip" />
    </>
  )
}
