/*
 * Plays a company's video at the width of the screen's content, with rounded corners, and records
 * on the company when playing starts and when the video ends.
 */
import { StyleSheet, useWindowDimensions } from "react-native"
import { VideoPlayer } from "@/components/ComponentsIndex"
import { limitHeight } from "@/components/image/limitHeight"
import type { Company } from "@/models/company/CompanyModel"
import { borderRadii, spacing } from "@/theme/ThemeIndex"
import { useRecordContext } from "@/utils/records/useRecordContext"

const ASPECT_RATIO = 16 / 9

/**
 * The height follows from the width left between the paddings: with a window of 390 and a padding
 * of 16 it would be 358 / (16 / 9), about 201, before limitHeight has its say. The window's size
 * comes from a hook, so a rotation works it out again.
 */
export const CompanyVideo = ({ company, videoUrl }: { company: Company; videoUrl: string }) => {
  const context = useRecordContext()
  const window = useWindowDimensions()
  const record = (action: string) => void company.record({ action, element: "vid", context })

  return (
    <VideoPlayer
      source={{ uri: videoUrl }}
      height={limitHeight((window.width - 2 * spacing.screenPadding) / ASPECT_RATIO, window)}
      style={styles.video}
      onStartPlay={() => record("tgln")}
      onEnd={() => record("tglf")}
    />
  )
}

/**
 * Without the hidden overflow the video's square corners would show outside the rounded border.
 */
const styles = StyleSheet.create({ video: { borderRadius: borderRadii.s, overflow: "hidden" } })
