/*
 * Draws an icon followed by a spinner while loading, or else by a title, an optional subtitle and
 * whatever fills the right slot. It hands the text props on to the title and the subtitle, gives
 * both the same redirect callbacks, and passes what is left to the outer box.
 */
import { Box, type BoxProps } from "@/components/box/Box"
import { Icon, type IconName } from "@/components/icon/Icon"
import { drawSlot, type Slot } from "@/components/slot/drawSlot"
import { Spinner } from "@/components/spinner/Spinner"
import { ListItemSubtitle, type ListItemSubtitleProps } from "./ListItemSubtitle"
import { ListItemTitle, type ListItemTitleProps } from "./ListItemTitle"

/**
 * `ExpandableListItem` also derives its indent and the chevron's touch margin from this size.
 */
export const ICON_SIZE = 24

/**
 * `maxLines` is left out because the row sets it by whether there is a subtitle.
 */
export type ListItemProps = Omit<BoxProps, "children"> &
  Omit<ListItemTitleProps, "maxLines"> &
  ListItemSubtitleProps & { icon: IconName; loading?: boolean; RightItem?: Slot }

/** A row of a detail screen: an icon, a title, and what belongs to it. */
export const ListItem = ({
  icon,
  loading = false,
  title,
  titleTx,
  titleTxOptions,
  titleUrl,
  titleProps,
  subtitle,
  subtitleTx,
  subtitleTxOptions,
  subtitleUrl,
  subtitleProps,
  onSubtitlePress,
  onRedirect,
  onRedirectSuccess,
  RightItem,
  ...rest
}: ListItemProps) => {
  // An address alone is enough for a subtitle, an empty text is not. With a subtitle the title
  // gets one line, without it two.
  const hasSubtitle = Boolean(subtitle || subtitleTx || subtitleUrl)
  const linkProps = { onRedirect, onRedirectSuccess }

  return (
    <Box flexDirection="row" alignItems="center" gap="relatedContentMarginLg" {...rest}>
      <Icon name={icon} size={ICON_SIZE} />
      {loading ? (
        <Spinner />
      ) : (
        <>
          <Box {...(RightItem ? { flex: 1 } : { flexShrink: 1 })} alignItems="flex-start">
            <ListItemTitle
              {...{ title, titleTx, titleTxOptions, titleUrl, titleProps, ...linkProps }}
              maxLines={hasSubtitle ? 1 : 2}
            />
            {hasSubtitle && (
              <ListItemSubtitle
                {...{ subtitle, subtitleTx, subtitleTxOptions, subtitleUrl, subtitleProps, onSubtitlePress }}
                {...linkProps}
              />
            )}
          </Box>
          {drawSlot(RightItem)}
        </>
      )}
    </Box>
  )
}
