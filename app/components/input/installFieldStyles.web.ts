/**
 * The frame shows the focus, and filled-in texts keep the frame's background. IPhones zoom into a field whose letters
 * are smaller than these.
 */
export const installFieldStyles = () => {
  const styles = document.createElement("style")
  styles.textContent = `input, textarea { outline: none; font-size: 16px !important; line-height: 19.2px !important; }
input:-webkit-autofill { transition: background-color 0s 1000000s; }`
  document.head.append(styles)
}
