/*
 * Draws the logo and the title bar over the sheet, both moved by styles that useHeaderStyles
 * derives from the pan and scroll values. The bar comes after the logo, so the logo slides behind
 * it as the bar turns opaque.
 */
import { StyleSheet } from "react-native"
import { observer } from "mobx-react-lite"
import type { SharedValue } from "react-native-reanimated"
import { AnimatedBox, Image } from "@/components/ComponentsIndex"
import type { Company } from "@/models/company/CompanyModel"
import { spacing } from "@/theme/ThemeIndex"
import { SheetTitleBar } from "../../map-sheet/SheetTitleBar"
import { HEADER_PIC_MAX_SIZE, HEADER_PIC_Y } from "../map/companyMapLayout"
import { useHeaderStyles } from "./useHeaderStyles"

type HeaderProps = {
  company: Company
  panProgress: SharedValue<number>
  scrollProgress: SharedValue<number>
}

/** The company's logo, and its name once the logo has scrolled away. */
export const Header = observer(({ company, panProgress, scrollProgress }: HeaderProps) => {
  // The logo is laid out at its largest size and only scaled down, so no layout is needed while it
  // moves. It ignores touches, which reach the content beneath.
  const { logo, backdrop, text } = useHeaderStyles(panProgress, scrollProgress)
  return (
    <>
      <AnimatedBox
        testID="sheet-logo"
        pointerEvents="none"
        width={HEADER_PIC_MAX_SIZE}
        height={HEADER_PIC_MAX_SIZE}
        alignItems="center"
        justifyContent="center"
        overflow="hidden"
        backgroundColor="background"
        borderColor="avatarBorder"
        style={[styles.logo, logo]}
      >
        <Image source={company.logo.get("lg")} width={HEADER_PIC_MAX_SIZE} height={HEADER_PIC_MAX_SIZE} />
      </AnimatedBox>
      <SheetTitleBar
        logo={company.logo}
        title={company.name}
        titleSize={22}
        barStyle={backdrop}
        titleStyle={text}
      />
    </>
  )
})

/**
 * The resting place in the fully open, unscrolled sheet. The animated translations are measured
 * from here.
 */
const styles = StyleSheet.create({
  logo: { position: "absolute", top: HEADER_PIC_Y, left: spacing.ml, borderWidth: StyleSheet.hairlineWidth },
})
