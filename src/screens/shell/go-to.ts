export const menuElement = (): HTMLElement => document.getElementById('sidenav') as HTMLElement;
export const screensElement = (): HTMLElement => document.getElementById('screens') as HTMLElement;
export const menuRowOf = (screen: string): HTMLElement | null =>
  menuElement().querySelector(`.nav[data-screen="${screen}"]`);

/** Shows a screen by clicking its row in the menu, as the trainee does. Only the back key shows a screen directly. */
export const goTo = (screen: string): void => menuRowOf(screen)?.click();

export const currentScreen = (): string =>
  screensElement().querySelector('.screen.active')?.id.slice('screen-'.length) ?? 'home';
