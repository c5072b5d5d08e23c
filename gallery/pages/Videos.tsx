/*
 * Plays three kinds of source in the same video player, one to a section, and lists what the
 * players report. Starts and ends from all of them land in one log, in the order they happen.
 */
import { useState } from "react"
import { Text, VideoPlayer } from "@/components/ComponentsIndex"
import film from "../samples/film.webm"
import { Page } from "./Page"
import { Section } from "./Section"

/**
 * The key is used as section title, label and prefix in the log, where the first source gives
 * "file started".
 */
const sources = {
  file: film,
  "video site": "https://www.youtube.com/watch?feature=shared&v=a1B2c3D4e5F",
  "missing file": "/missing.mp4",
}

export const Videos = () => {
  const [events, setEvents] = useState<string[]>([])
  // Takes the text during render and returns the handler that appends it later.
  const tell = (event: string) => () => setEvents((earlier) => [...earlier, event])
  return (
    <Page>
      {Object.entries(sources).map(([title, uri]) => (
        <Section key={title} title={title}>
          <VideoPlayer
            width="100%"
            aria-label={title}
            source={{ uri }}
            height={200}
            onStartPlay={tell(`${title} started`)}
            onEnd={tell(`${title} ended`)}
          />
        </Section>
      ))}
      <Text testID="events" text={events.join(", ")} />
    </Page>
  )
}
