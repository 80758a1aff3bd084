/** The modules in the files that the page at `url` fetches before anything else; the site was exported with its maps. */
export async function startModules(url) {
  const page = await (await fetch(url)).text();
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => path);
  const maps = await Promise.all(scripts.map(async (path) => (await fetch(`${url}${path}.map`)).json()));
  return maps.flatMap(({ sections }) => sections.flatMap(({ map }) => map.sources ?? []));
}

/** Screens and stacks of features other than the home tab: no start needs them. */
export const lateScreens = (modules) =>
  modules.filter((path) => /\/src\/modules\/(?!home\/)\w+\/(screens\/|\w+Stack\.tsx)/.test(path));
