/*
 * Shows avatars with pictures, with letters and with neither, then groups and the profile picture.
 * The constants below are built once and shared between the sections; only the press counter is
 * state.
 */
import { useState } from "react"
import { Avatar, Box, ProfilePicture, Text } from "@/components/ComponentsIndex"
import { AvatarGroup } from "@/components/avatar/AvatarGroup"
import { sampleImages } from "../samples/images"
import { Page } from "./Page"
import { Section } from "./Section"

const names = ["ada", "Björn", "Åsa", "Eero", "Ída"]
/**
 * Watermarks run from -1 to 3 over the five names, so the range starts below zero.
 */
const fallbacks = names.map((text, index) => ({ text, watermark: index - 1 }))
const pictures = sampleImages.map((image) => image.get("md"))
/**
 * Mixes both kinds in one group: a picture, the letters of `Åsa` with watermark 1, and another
 * picture.
 */
const hosts = [{ source: pictures[0] }, { fallback: fallbacks[2] }, { source: pictures[3] }]

/**
 * Picture sizes grow with the index: 24, 38, 52 and so on. The letters section ends with an empty
 * text and with no props at all.
 */
export const Avatars = () => {
  const [presses, setPresses] = useState(0)
  return (
    <Page>
      <Section title="pictures">
        {pictures.map((source, index) => (
          <Avatar key={index} source={source} size={24 + 14 * index} />
        ))}
      </Section>
      <Section title="letters">
        {fallbacks.map((fallback) => (
          <Avatar key={fallback.text} fallback={fallback} />
        ))}
        <Avatar fallback={{ text: "Olle", watermark: 1 }} size={80} />
        <Avatar fallback={{ text: "", watermark: 0 }} />
        <Avatar />
      </Section>
      <Section title="groups">
        <AvatarGroup avatars={hosts} />
        <AvatarGroup avatars={hosts} size={48} />
        <AvatarGroup avatars={hosts.slice(1, 2)} />
      </Section>
      <Section title="profile picture">
        <ProfilePicture onPress={() => setPresses(presses + 1)} />
        <ProfilePicture size={64} />
        <Box flex={1}>
          <Text text={`Pressed ${presses} times`} variant="bodySm" />
        </Box>
      </Section>
    </Page>
  )
}
