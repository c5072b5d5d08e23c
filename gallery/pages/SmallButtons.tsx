/*
 * Collects the small pressable components in their variants and states. Most of them share one
 * press counter, printed at the end of the page, while the save and follow buttons flip their own
 * state. The button stack stands outside the page, so it doesn't scroll with the rest.
 */
import { type ComponentProps, useRef, useState } from "react"
import {
  ActionButton,
  ActionIcon,
  Box,
  ButtonStack,
  FollowButton,
  IconButton,
  type IconButtonHandle,
  PressableText,
  Text,
} from "@/components/ComponentsIndex"
import { BackButton } from "@/components/button/BackButton"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * Each variant gets a section of its own, and contrast is the one that also gets a dark background
 * to stand out against.
 */
const variants = ["primary", "destructive", "contrast"] as const
/**
 * Crossed with the three variants, these four give twelve buttons. A state is spread after the
 * variant and before onPress, so it could override the former but not the latter. The disabled and
 * loading buttons get the handler too, so the counter shows whether a press gets through.
 */
const states: Partial<ComponentProps<typeof IconButton>>[] = [
  {},
  { toggled: true },
  { disabled: true },
  { loading: true },
]

export const SmallButtons = () => {
  const [presses, setPresses] = useState(0)
  // This button and the first follow button are controlled: they show what the state says, and a
  // press flips it without touching the counter. The second follow button is fixed as following
  // and counts its presses instead.
  const [isSaved, setIsSaved] = useState(false)
  const [isFollowing, setIsFollowing] = useState(false)
  // Lets the "Filters" text light the funnel icon: pressing in sets it active and letting go
  // clears it. The optional call does nothing while the icon isn't mounted.
  const funnel = useRef<IconButtonHandle>(null)
  // Counts from the latest value, so two presses handled before a render add 2, where presses + 1
  // would add 1.
  const press = () => setPresses((count) => count + 1)

  return (
    <>
      <Page>
        {variants.map((variant) => (
          <Section key={variant} title={`icon buttons, ${variant}`}>
            <Box
              flexDirection="row"
              gap="contentMarginMd"
              padding="containerPaddingMd"
              backgroundColor={variant === "contrast" ? "backgroundDark" : undefined}
            >
              {states.map((state, index) => (
                <IconButton key={index} name="bookmark" {...{ variant }} {...state} onPress={press} />
              ))}
            </Box>
          </Section>
        ))}
        <Section title="lit from outside">
          <IconButton ref={funnel} name="funnel" onPress={press} />
          <PressableText
            text="Filters"
            onPressIn={() => funnel.current?.setActive(true)}
            onPressOut={() => funnel.current?.setActive(false)}
            onPress={press}
          />
        </Section>
        <Section title="action buttons">
          <BackButton />
          <BackButton modal />
          <ActionButton
            icon={ActionIcon.Save}
            toggled={isSaved}
            onPress={() => setIsSaved((wasSaved) => !wasSaved)}
          />
          <ActionButton icon={ActionIcon.Share} onPress={press} />
          <ActionButton icon="paper-airplane" onPress={press} />
          <ActionButton icon={ActionIcon.Save} loading />
        </Section>
        <Section title="follow">
          <FollowButton
            following={isFollowing}
            onPress={() => setIsFollowing((wasFollowing) => !wasFollowing)}
          />
          <FollowButton following onPress={press} />
        </Section>
        <Section title="text">
          <PressableText text="Forgot your password?" onPress={press} />
          <PressableText text="Without an action" />
          <PressableText
            width="100%"
            textAlign="right"
            text="A text that is much too long for the one row that it has, on any phone at all"
            onPress={press}
          />
        </Section>
        <Text testID="presses" text={`${presses} presses`} />
      </Page>
      <ButtonStack
        buttons={[
          { text: "Buy ticket", onPress: press },
          { text: "Join the waiting list", variant: "secondary", onPress: press },
        ]}
        link={{ text: "Terms of purchase", textAlign: "center", onPress: press }}
      />
    </>
  )
}
