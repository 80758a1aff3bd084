/** The modules in the JavaScript files at these addresses; the site was exported with its maps. */
export async function modulesOf(addresses) {
  const maps = await Promise.all(addresses.map(async (address) => (await fetch(`${address}.map`)).json()));
  return maps.flatMap(({ sections }) => sections.flatMap(({ map }) => map.sources ?? []));
}

/** The modules in the files that the page at `url` fetches before anything else. */
export async function startModules(url) {
  const page = await (await fetch(url)).text();
  return modulesOf([...page.matchAll(/<script src="([^"]+)"/g)].map(([, path]) => url + path));
}

/** The screens and stacks of the features whose folder matches this pattern. */
export function screensOf(feature, modules) {
  const screen = new RegExp(`/src/modules/${feature}/(.+/)?(screens/|\\w+Stack\\.tsx)`);
  return modules.filter((path) => screen.test(path));
}

/** Those of features other than the home tab: no start needs them. */
export const lateScreens = (modules) => screensOf('(?!home/)\\w+', modules);
