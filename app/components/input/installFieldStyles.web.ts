/** The frame shows the focus, and filled-in texts keep the frame's background. */
export const installFieldStyles = () => {
  const styles = document.createElement("style")
  styles.textContent = `input, textarea { outline: none; }
input:-webkit-autofill { transition: background-color 0s 1000000s; }`
  document.head.append(styles)
}
