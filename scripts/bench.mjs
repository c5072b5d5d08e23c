/*
 * Measures the app's speed and memory against set goals. It installs packages and a browser,
 * builds the pages, then runs the benches one after another, and ends with exit code 1 if a figure
 * exceeds its goal.
 */
import { installBrowser } from "./browser.mjs"
import { installPackages } from "./install.mjs"
import { main } from "./run.mjs"

main(async () => {
  await installPackages()
  await installBrowser()
  // Imported only now, as static imports would load before the packages are installed.
  const { buildPages } = await import("../bench/buildPages.mjs")
  await buildPages()

  const { benchStartUp } = await import("../bench/startUp.mjs")
  const { benchStateChange } = await import("../bench/stateChange.mjs")
  const { benchLongList } = await import("../bench/longList.mjs")
  const { benchFrames } = await import("../bench/frames.mjs")
  const { benchMemory } = await import("../bench/memory.mjs")
  const figures = []
  // Each as soon as it is known: whoever stops the bench keeps what it has measured.
  const print = (measured) => {
    for (const { name, value, goal, unit, spread } of measured) {
      // A value that equals its goal still passes: 5 against 5 is ok, 5.01 is a miss.
      const verdict = value <= goal ? "ok  " : "MISS"
      const range = spread ? `, rounds mostly ${spread.map((end) => end.toFixed(2)).join(" to ")}` : ""
      console.log(`${verdict} ${name}: ${value.toFixed(2)} ${unit}${range} (goal: at most ${goal})`)
    }
    figures.push(...measured)
  }

  console.log("")
  print(await benchStartUp())
  print(await benchStateChange())
  print(await benchFrames())
  print(await benchLongList())
  print(await benchMemory())
  if (figures.some(({ value, goal }) => value > goal)) process.exitCode = 1
})
