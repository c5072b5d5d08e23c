/**
 * Maps font family names to the bundled files; `Gallery` passes them to `useFonts`, and styles
 * reach a font only by exactly the key used here.
 */
export const fonts = {
  "RobotoFlex-Body": require("../assets/fonts/RobotoFlex-Body.ttf"),
  "RobotoFlex-BodyBold": require("../assets/fonts/RobotoFlex-BodyBold.ttf"),
  "RobotoFlex-BodyItalic": require("../assets/fonts/RobotoFlex-BodyItalic.ttf"),
  "RobotoFlex-Button": require("../assets/fonts/RobotoFlex-Button.ttf"),
  "RobotoFlex-Display": require("../assets/fonts/RobotoFlex-Display.ttf"),
  "icomoon-outline": require("../assets/fonts/icomoon-outline.ttf"),
  "icomoon-solid": require("../assets/fonts/icomoon-solid.ttf"),
}
