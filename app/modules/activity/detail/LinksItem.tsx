/*
 * Shows an activity's links: nothing for none, a plain row for one, and an unfolding row for
 * several.
 */
import { observer } from "mobx-react-lite"
import { Box, ExpandableListItem, Link, ListItem } from "@/components/ComponentsIndex"
import type { Link as ActivityLink } from "@/models/activity/LinkModel"

/** Further pages about the activity. Several fold away. */
export const LinksItem = observer(({ links }: { links: readonly ActivityLink[] }) => {
  const row = {
    icon: "link",
    titleTx: "activity-detail.links-section.title",
    titleTxOptions: { count: links.length },
  } as const
  // Two are enough to tell the cases apart. With one link `second` is undefined, and the subtitle
  // itself opens it.
  const [first, second] = links
  if (!first) return null
  if (!second) return <ListItem {...row} subtitle={first.title} subtitleUrl={first.url} />

  // The position serves as the key, so links with the same title or url don't clash.
  return (
    <ExpandableListItem {...row} alignChildrenWithTitles>
      <Box alignItems="flex-start" paddingTop="relatedContentMargin" gap="relatedContentMargin">
        {links.map(({ title, url }, index) => (
          <Link key={index} label={title} url={url} variant="bodySm" hitSlop={2} />
        ))}
      </Box>
    </ExpandableListItem>
  )
})
