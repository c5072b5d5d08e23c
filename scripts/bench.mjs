import { installBrowser } from "./browser.mjs"
import { installPackages } from "./install.mjs"
import { main } from "./run.mjs"

main(async () => {
  await installPackages()
  await installBrowser()
  const { buildPages } = await import("../bench/buildPages.mjs")
  await buildPages()

  const { benchStartUp } = await import("../bench/startUp.mjs")
  const { benchStateChange } = await import("../bench/stateChange.mjs")
  const { benchLongList } = await import("../bench/longList.mjs")
  const { benchFrames } = await import("../bench/frames.mjs")
  const { benchMemory } = await import("../bench/memory.mjs")
  const figures = [
    await benchStartUp(),
    await benchStateChange(),
    await benchFrames(),
    // Memory can be measured beside something else.
    ...(await Promise.all([benchLongList(), benchMemory()])),
  ].flat()

  console.log("")
  for (const { name, value, goal, unit } of figures)
    console.log(
      `${value <= goal ? "ok  " : "MISS"} ${name}: ${value.toFixed(2)} ${unit} (goal: at most ${goal})`,
    )
  if (figures.some(({ value, goal }) => value > goal)) process.exitCode = 1
})
