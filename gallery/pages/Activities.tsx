/*
 * Shows activity cards built from sample data, on two pages. The plain samples serve both the
 * ordinary card and the feed card, so a change to them shows on both; the detailed ones appear
 * only with `simple={false}`.
 */
import { ActivityCard, ActivityFeedCard, Screen, Separator } from "@/components/ComponentsIndex"
import { sampleActivity } from "../samples/activities"

/**
 * Long enough to show how a card wraps or cuts its title.
 */
const LONG_TITLE = "The traditional spring ball at the old observatory, with dinner, dancing and speeches"

const simple = [
  sampleActivity("Choir practice", 1),
  sampleActivity(LONG_TITLE, 2, { isSaved: true }),
  sampleActivity("Hackathon", 4),
]

/**
 * Two states of a ticketed event, on sale and expired, each with its own price label and badge
 * variant.
 */
const detailed = [
  sampleActivity("On sale", 1, {
    hasExtraInfo: true,
    priceLabel: "From 100 SEK",
    statusBadge: { variant: "secondary", label: "Tickets are available" },
  }),
  sampleActivity("Over", 2, {
    hasExpired: true,
    hasExtraInfo: true,
    priceLabel: "100 SEK",
    statusBadge: { variant: "tertiary", label: "Event has expired" },
  }),
]

export const Activities = () => (
  <Screen preset="scroll">
    {simple.map((activity) => (
      <ActivityCard key={activity.key} activity={activity} marginHorizontal="listItemPadding" />
    ))}
    <Separator />
    {detailed.map((activity) => (
      <ActivityCard
        key={activity.key}
        activity={activity}
        simple={false}
        marginHorizontal="listItemPadding"
      />
    ))}
  </Screen>
)

export const FeedActivities = () => (
  <Screen preset="scroll">
    {simple.map((activity) => (
      <ActivityFeedCard key={activity.key} activity={activity} />
    ))}
  </Screen>
)
