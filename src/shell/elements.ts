/** The page's elements, by their ids. */
const element = <T extends HTMLElement = HTMLElement>(id: string) => document.getElementById(id) as T;

/**
 * Looked up once, when this module is first imported, so the elements must be in the page by then;
 * a missing id gives null despite the type.
 */
export const gameContainer = element('container');
export const anim_container = element('animation_container');
export const canvas = element<HTMLCanvasElement>('canvas');
export const blackpatch = element('blackpatch');
export const portraitDiv = element('portraitHint');
export const preloader_pemmaContainer = element('preloader_pemma');
export const progress_count = element('progress_count');
