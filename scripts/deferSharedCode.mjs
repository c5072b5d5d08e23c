import { readFile, writeFile } from "node:fs/promises"

const SHARED_SCRIPT = /<script src="([^"]*__common-[^"]*)"[^>]*><\/script>/

/**
 * The bundler puts the code that several screens share into one file, and has the page wait for it at the
 * start. The first view needs none of it: let it load together with the first part that is opened.
 */
export const deferSharedCode = async (page) => {
  const html = await readFile(page, "utf8")
  const [script, path] = html.match(SHARED_SCRIPT) ?? []
  if (!path)
    throw new Error(`${page} loads no shared code (${SHARED_SCRIPT}): does the bundler name it anew?`)

  const loader = `<script>(() => {
  let load
  Object.defineProperty(globalThis, "__loadBundleAsync", {
    set: (loader) => { load = loader },
    get: () => load && ((part) => Promise.all([load("${path}"), load(part)])),
  })
})()</script>`
  // Last in the page, so that the browser fetches and compiles the entry code first.
  const preload = `<link rel="preload" as="script" fetchpriority="low" href="${path}">`
  await writeFile(
    page,
    html.replace(script, "").replace("</head>", `${loader}</head>`).replace("</body>", `${preload}</body>`),
  )
}
